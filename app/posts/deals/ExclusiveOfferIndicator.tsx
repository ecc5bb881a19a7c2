import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { VardumIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** One word, without the app's symbol. */
  isExclusiveOnly?: boolean;
};

/** Tells that a deal is for the app's members alone. */
export function ExclusiveOfferIndicator({ isExclusiveOnly = false }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  return (
    <View style={[turnedRow(isRightToLeft), styles.row, isRightToLeft && styles.right]}>
      {!isExclusiveOnly && <VardumIcon name="vardum-symbol" size={20} color={vardumColors.green} />}
      <Text bold size={13} color={vardumColors.green}>
        {t(`common.indicators.${isExclusiveOnly ? 'exclusive_only' : 'exclusive_offer'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-start', gap: 3 },
  right: { alignSelf: 'flex-end' },
});
