import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { Switch, type SwitchProps } from './Switch';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = Pick<SwitchProps, 'active' | 'onChange' | 'onPress' | 'activeColor'> & {
  header?: string;
  subHeader?: string;
  textColor?: string;
  subHeaderTextColor?: string;
  forceLTR?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the texts. */
  contentStyle?: StyleProp<ViewStyle>;
};

export function SwitchWithText({
  header,
  subHeader,
  textColor = vardumColors.b60,
  subHeaderTextColor = vardumColors.b60,
  forceLTR = false,
  style,
  contentStyle,
  ...switchProps
}: Props) {
  const label = header || subHeader;
  const isRightToLeft = !forceLTR && isRTL(label);
  const direction = isRightToLeft && styles.right;
  return (
    <View style={[turnedRow(isRightToLeft), styles.row, style]}>
      <View style={[styles.texts, contentStyle]}>
        {Boolean(header) && (
          <Text size={16} lineHeight={19} color={textColor} style={direction}>
            {header}
          </Text>
        )}
        {Boolean(subHeader) && (
          <Text size={header ? 13 : 16} lineHeight={19} color={subHeaderTextColor} style={direction}>
            {subHeader}
          </Text>
        )}
      </View>
      <Switch {...switchProps} forceRTL={isRightToLeft} aria-label={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: 10,
    width: '100%',
    paddingVertical: 15,
  },
  texts: { flex: 1, gap: 4 },
  right: { textAlign: 'right' },
});
