import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** Heads a group's rules wherever they are shown. */
export function GroupRulesTitle({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  const title = t('groups.rules.header');
  return (
    <TurningRow text={title} style={[styles.band, style]}>
      <AwesomeIcon name="badge-check" weight="solid" size={24} color={vardumColors.green} />
      <Text bold size={20} lineHeight={25} numberOfLines={1} color={vardumColors.realBlack} role="heading">
        {title}
      </Text>
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: 10,
    height: 60,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
});
