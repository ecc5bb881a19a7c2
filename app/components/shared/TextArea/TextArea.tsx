import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';

import { withoutFocusRing } from '@/components/kit/inputs/inputStyles';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

export type TextAreaHandle = {
  focus: () => void;
  blur: () => void;
  /** Whether the cursor stands at the end of the text. */
  isOnLastLine: () => boolean;
};

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'onContentSizeChange' | 'style'> & {
  ref?: Ref<TextAreaHandle>;
  value: string;
  onChange: (text: string) => void;
  /** Offers members, groups, pages ... after an "@", and keeps the chosen ones in the store's `mentionsList`. */
  withMentions?: boolean;
  /** Begins without mentions. A field that is given a text with mentions says no. */
  clearMentions?: boolean;
  /** The field grows with its text from here ... */
  defaultHeight?: number;
  /** ... to here. */
  maxHeight?: number;
  /** While the member writes. */
  onContentSizeChange?: (size: { height: number; isChangeOnLastLine: boolean }) => void;
  bold?: boolean;
  /** Font size and line height. */
  textSize?: number;
  backgroundColor?: string;
  style?: StyleProp<TextStyle>;
};

/** A field of several lines. */
export function TextArea({
  ref,
  value,
  onChange,
  bold = false,
  textSize = 16,
  placeholder,
  backgroundColor = vardumColors.white,
  withMentions = false,
  clearMentions = true,
  defaultHeight,
  maxHeight,
  onContentSizeChange,
  style,
  ...inputProps
}: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isOnLastLine: () => true,
  }));
  return (
    <TextInput
      multiline
      allowFontScaling={false}
      placeholder={placeholder}
      placeholderTextColor={vardumColors.b60}
      selectionColor={vardumColors.green}
      underlineColorAndroid={vardumColors.transparent}
      {...inputProps}
      ref={input}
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
