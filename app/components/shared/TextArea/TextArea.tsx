import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, TextInput, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';

import { growingWithText, withoutFocusRing } from '@/components/kit/inputs/inputStyles';
import { isIOS } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

import { boldNames } from './boldNames';
import { useWriting } from './useWriting';

export type TextAreaHandle = {
  focus: () => void;
  blur: () => void;
  /** Whether the member writes at the end of the text. */
  isOnLastLine: () => boolean;
};

type PlatformProps = Omit<TextInputProps, 'value' | 'selection' | 'onChange' | 'onChangeText' | 'onContentSizeChange'>;

type Props = PlatformProps & {
  ref?: Ref<TextAreaHandle>;
  value: string;
  onChange: (text: string) => void;
  /** Offers members, groups, pages ... after an "@", and keeps the chosen ones in the store's `mentionsList`. */
  withMentions?: boolean;
  /** Begins without mentions. A field that is given a text with mentions says no, and keeps them, offering some or none. */
  clearMentions?: boolean;
  /** The field is this high at least, and grows with its text ... */
  defaultHeight?: number;
  /** ... to here. */
  maxHeight?: number;
  /** Told while the member writes. */
  onContentSizeChange?: (size: { height: number; isChangeOnLastLine: boolean }) => void;
  bold?: boolean;
  textSize?: number;
  backgroundColor?: string;
  style?: StyleProp<TextStyle>;
};

/** A field of several lines. */
export function TextArea({
  ref,
  value,
  onChange,
  withMentions = false,
  clearMentions = true,
  autoCorrect = true,
  defaultHeight,
  maxHeight,
  onContentSizeChange,
  onFocus,
  onSelectionChange,
  bold = false,
  textSize = 16,
  placeholder,
  backgroundColor = vardumColors.white,
  style,
  ...platformProps
}: Props) {
  const input = useRef<TextInput>(null);
  const hasHadFocus = useRef(false);
  const { inputProps, mentions, isNaming, isAtEnd } = useWriting({
    input,
    value,
    onChange,
    withMentions,
    clearMentions,
  });
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isOnLastLine: isAtEnd,
  }));

  return (
    <TextInput
      multiline
      allowFontScaling={false}
      placeholder={placeholder}
      placeholderTextColor={vardumColors.b60}
      selectionColor={vardumColors.green}
      underlineColorAndroid={vardumColors.transparent}
      {...platformProps}
      {...inputProps}
      {...(isIOS && mentions.length > 0 && { value: undefined, children: boldNames(value, mentions) })}
      ref={input}
      autoCorrect={autoCorrect && !isNaming}
      onFocus={event => {
        hasHadFocus.current = true;
        onFocus?.(event);
      }}
      onSelectionChange={event => {
        inputProps.onSelectionChange(event);
        onSelectionChange?.(event);
      }}
      onContentSizeChange={({ nativeEvent }) => {
        const { height } = nativeEvent.contentSize;
        if (hasHadFocus.current) onContentSizeChange?.({ height, isChangeOnLastLine: isAtEnd() });
      }}
      style={[
        styles.text,
        {
          fontSize: textSize,
          lineHeight: LINE_HEIGHT * textSize,
          backgroundColor,
          minHeight: defaultHeight,
          maxHeight,
        },
        bold && styles.bold,
        isRTL(value || placeholder) && styles.rightToLeft,
        style,
      ]}
    />
  );
}

/** To the size of the text. With less, phones cut the last line, and Hebrew and Thai letters touch. */
const LINE_HEIGHT = 1.375;

const styles = StyleSheet.create({
  text: {
    ...withoutFocusRing,
    ...growingWithText,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    color: vardumColors.black,
    textAlign: 'left',
    textAlignVertical: 'top',
  },
  bold: { fontFamily: vardumFonts.bold, fontWeight: vardumFontWeights.bold },
  rightToLeft: { textAlign: 'right', writingDirection: 'rtl' },
});
