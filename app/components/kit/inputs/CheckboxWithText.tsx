import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';

import { Checkbox, type CheckboxChange, type CheckboxProps } from './Checkbox';
import { Text } from '../texts/Text';

type Props = Pick<CheckboxProps, 'value' | 'selectedBackgroundColor' | 'renderIcon'> & {
  text: string;
  /** A press on the text tells no change; the owner turns its own value round. */
  action: (change?: CheckboxChange) => void;
  checkboxStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function CheckboxWithText({ text, action, checkboxStyle, style, ...checkboxProps }: Props) {
  const isRightToLeft = isRTL(text);
  return (
    <View style={[styles.row, isRightToLeft && styles.reversed, style]}>
      <Checkbox {...checkboxProps} size="small" aria-label={text} onChange={action} style={checkboxStyle} />
      <Text alignLocale size={16} lineHeight={22} style={styles.text} onPress={() => action()}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15, marginBottom: 15 },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, minWidth: 0 },
});
