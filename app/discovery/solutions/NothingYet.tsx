import { Animated, StyleSheet, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { AwesomeIcon } from '@/components/kit/icons';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Where the community recommends nothing for a solution. */
export function NothingYet() {
  const { t } = useTexts();
  return (
    <GenericEmptyState
      IconComponent={<LitBulb />}
      headerText={t('solutions.results.carousels_empty.header')}
      bodyText={t('solutions.results.carousels_empty.text')}
    />
  );
}

/** It goes on after a moment. */
function LitBulb() {
  const light = useAnimation({ initialValue: 0, value: 1, duration: 300, delay: 500 });
  return (
    <View style={styles.bulb}>
      <AwesomeIcon name="lightbulb" weight="light" size={80} color={vardumColors.b90} />
      <Animated.View style={[styles.lit, { opacity: light }]}>
        <AwesomeIcon name="lightbulb-on" weight="solid" size={80} color={vardumColors.green} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bulb: { alignItems: 'center', justifyContent: 'center', marginBottom: 20 },
  lit: { position: 'absolute' },
});
