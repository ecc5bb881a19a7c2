import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { isIOS } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { FloatingLabel } from './FloatingLabel';
import { TextArea, type TextAreaHandle } from '../TextArea/TextArea';

type Props = {
  ref?: Ref<{ focus: () => void }>;
  /** Empty for none. */
  value: string;
  onChange: (text: string) => void;
  label?: string;
  /** Shown in the label's place. */
  errorText?: string;
  maxLength?: number;
  style?: StyleProp<ViewStyle>;
  textAreaStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** Several lines of text with a label. */
export function FormTextArea({
  ref,
  value,
  onChange,
  label,
  errorText,
  maxLength,
  style,
  textAreaStyle,
  testID,
}: Props) {
  const input = useRef<TextAreaHandle>(null);
  const focus = () => input.current?.focus();
  useImperativeHandle(ref, () => ({ focus }));
  const isRightToLeft = isRTL(value || label);

  return (
    <View style={[styles.field, style]}>
      <TextArea
        ref={input}
        aria-label={label}
        value={value}
        onChange={onChange}
        maxLength={maxLength}
        testID={testID}
        backgroundColor={vardumColors.transparent}
        style={[styles.input, isRightToLeft && styles.right, textAreaStyle]}
      />
      <FloatingLabel
        {...{ label, errorText, isRightToLeft }}
        hasText={Boolean(value)}
        isOnTop={Boolean(value)}
        from="top"
        inside={isIOS ? 30 : 25}
        above={isIOS ? 10 : 5}
        onPress={focus}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingTop: 25, paddingBottom: 5, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  input: { minHeight: 100, padding: 0 },
  right: { textAlign: 'right' },
});
