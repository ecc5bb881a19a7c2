import { useEffect, useEffectEvent, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput as PlatformTextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { isRTL } from '@/core/text/direction';
import { toPlainDigits } from '@/core/text/numbers';
import { uiConstants, vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';
import { keyboard } from '@/platform/keyboard/keyboard';

import { getInputExtraPadding, withoutFocusRing } from './inputStyles';

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'children'> & {
  ref?: Ref<PlatformTextInput>;
  value?: string | null;
  /** Called with null when the owner has emptied `value`. */
  onChange?: (text: string | null) => void;
  /** Called once typing pauses, and at once when the field is emptied. */
  onChangeDebounced?: (text: string | null) => void;
  /** The length of that pause in milliseconds. */
  debounceTime?: number;
  /** Of the caret and the selection. */
  caretColor?: string;
  height?: number;
  forceLTR?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerFocusStyle?: StyleProp<ViewStyle>;
  /** Drawn after the field. */
  children?: ReactNode;
};

const RIGHT_TO_LEFT_MARK = '\u200F';

/** A field of one line. The text is its owner's, who passes it back as `value`. */
export function TextInput({
  value,
  placeholder,
  placeholderTextColor = vardumColors.b60,
  caretColor = vardumColors.green,
  onChange,
  onChangeDebounced,
  debounceTime,
  onFocus,
  onBlur,
  height,
  forceLTR = false,
  inputStyle,
  containerStyle,
  containerFocusStyle,
  keyboardType,
  children,
  ...inputProps
}: Props) {
  const [isFocus, setIsFocus] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reportPause = useRef(onChangeDebounced);
  const previousValue = useRef(value);

  const report = (text: string | null) => {
    const unmarked = text && text.replaceAll(RIGHT_TO_LEFT_MARK, '');
    // Amounts count in the digits of any keyboard.
    const written = unmarked && keyboardType === 'numeric' ? toPlainDigits(unmarked) : unmarked;
    onChange?.(written);
    clearTimeout(pause.current);
    if (written) pause.current = setTimeout(() => reportPause.current?.(written), debounceTime || 100);
    else onChangeDebounced?.(written);
  };
  const reportCleared = useEffectEvent(() => report(null));

  useEffect(() => {
    reportPause.current = onChangeDebounced;
  }, [onChangeDebounced]);

  // A search that listens to the pauses learns so that its owner has emptied the field.
  useEffect(() => {
    if (previousValue.current && !value) reportCleared();
    previousValue.current = value;
  }, [value]);

  useEffect(() => () => clearTimeout(pause.current), []);

  const isRightToLeft = !forceLTR && isRTL(value || placeholder);
  // A right-to-left text ends on the left, though the screen around it is laid out from left to right.
  const { paddingEnd } = getInputExtraPadding(StyleSheet.flatten(inputStyle) ?? {}, isRightToLeft);
  // Without it, the first letter decides.
  const mark = isRightToLeft && keyboard.letsWriteBefore ? RIGHT_TO_LEFT_MARK : '';
  const colors = { color: vardumColors.black, caretColor };
  return (
    <View style={[styles.box, containerStyle, isFocus && containerFocusStyle, height ? { height } : null]}>
      <PlatformTextInput
        allowFontScaling={false}
        underlineColorAndroid={vardumColors.transparent}
        keyboardType={keyboardType}
        hitSlop={uiConstants.BTN_HITSLOP}
        // An empty field reads from left to right, and would move the question mark of a Hebrew question.
        placeholder={placeholder && isRTL(placeholder) ? `${placeholder}${RIGHT_TO_LEFT_MARK}` : placeholder}
        placeholderTextColor={placeholderTextColor}
        selectionColor={caretColor}
        value={value ? `${mark}${value}` : ''}
        onChangeText={report}
        style={[
          styles.field,
          colors,
          inputStyle,
          isRightToLeft && styles.rightToLeft,
          height ? { height } : null,
          isFocus && (isRightToLeft ? { paddingLeft: paddingEnd } : { paddingEnd }),
        ]}
        {...inputProps}
        onFocus={event => {
          onFocus?.(event);
          setIsFocus(true);
        }}
        onBlur={event => {
          onBlur?.(event);
          setIsFocus(false);
        }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 40 },
  field: {
    ...withoutFocusRing,
    height: 40,
    padding: 10,
    borderBottomWidth: 0,
    fontSize: 14,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    textAlign: 'left',
  },
  rightToLeft: { textAlign: 'right' },
});
