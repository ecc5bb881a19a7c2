import type { Ref } from 'react';
import { StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';

import { withoutFocusRing } from '@/components/kit/inputs/inputStyles';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style'> & {
  ref?: Ref<TextInput>;
  value: string;
  onChange: (text: string) => void;
  bold?: boolean;
  /** Font size and line height. */
  textSize?: number;
  backgroundColor?: string;
  style?: StyleProp<TextStyle>;
};

/** A field of several lines. It knows no mentions yet. */
export function TextArea({
  value,
  onChange,
  bold = false,
  textSize = 16,
  placeholder,
  backgroundColor = vardumColors.white,
  style,
  ...inputProps
}: Props) {
  return (
    <TextInput
      multiline
      allowFontScaling={false}
      placeholder={placeholder}
      placeholderTextColor={vardumColors.b60}
      selectionColor={vardumColors.green}
      underlineColorAndroid={vardumColors.transparent}
      {...inputProps}
      value={value}
      onChangeText={onChange}
      style={[
        styles.text,
        { fontSize: textSize, lineHeight: textSize, backgroundColor },
        bold && styles.bold,
        isRTL(value || placeholder) && styles.rightToLeft,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    ...withoutFocusRing,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    color: vardumColors.black,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
  bold: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold },
  rightToLeft: { textAlign: 'right', writingDirection: 'rtl' },
});
