import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { Touchable } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = {
  selectedLabel?: string;
  canChangeCountry?: boolean;
  onPressChange?: () => void;
  /** Of the link. */
  themeColor?: string;
  isRtlText?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The country that something is for, with a link for those who may change it. */
export function SelectedCountryView({
  selectedLabel,
  canChangeCountry = false,
  onPressChange,
  themeColor = vardumColors.green,
  isRtlText = false,
  style,
}: Props) {
  const { t } = useTexts();
  return (
    <View style={[turnedRow(isRtlText), styles.row, style]}>
      <View style={[turnedRow(isRtlText), styles.country]}>
        <AwesomeIcon name="location-circle" weight="solid" size={16} color={vardumColors.b30} />
        <Text size={16} color={vardumColors.b30} numberOfLines={1} style={styles.name}>
          {selectedLabel}
        </Text>
      </View>
      {canChangeCountry && (
        <Touchable hitSlop={uiConstants.BTN_HITSLOP_15} onPress={onPressChange}>
          <Text size={16} color={themeColor}>
            {t('post_editor.context_slider.change')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: 10,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  country: { flexShrink: 1, gap: 10 },
  name: { flexShrink: 1 },
});
