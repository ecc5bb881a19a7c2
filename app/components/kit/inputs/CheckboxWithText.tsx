import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Checkbox, type CheckboxChange, type CheckboxProps } from './Checkbox';
import { TurningRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = Pick<CheckboxProps, 'value' | 'selectedBackgroundColor' | 'renderIcon'> & {
  text: string;
  /** A press on the text tells no change; the owner turns its own value round. */
  action: (change?: CheckboxChange) => void;
  checkboxStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export function CheckboxWithText({ text, action, checkboxStyle, style, ...checkboxProps }: Props) {
  return (
    <TurningRow text={text} style={[styles.row, style]}>
      <Checkbox {...checkboxProps} size="small" aria-label={text} onChange={action} style={checkboxStyle} />
      <Text
        alignLocale
        accessibilityRole="text" // or a phone's screen reader calls it a link
        size={16}
        lineHeight={22}
        style={styles.text}
        onPress={() => action()}>
        {text}
      </Text>
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 15, marginBottom: 15 },
  text: { flexShrink: 1, minWidth: 0 },
});
