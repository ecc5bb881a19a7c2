import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { withoutFocusRing } from '@/components/kit/inputs/inputStyles';
import { useMissingField } from '@/components/kit/inputs/missingFields';
import { getDeviceBrand, getDeviceInfo, isIOS } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors, vardumFonts, vardumFontWeights } from '@/core/tokens';

import { FloatingLabel } from './FloatingLabel';
import type { ValidationResult } from './formValidators';
import { createValidation, type FormValidations } from './validation';

/** What an owner keeps of a field; each report is merged into it. */
export type FormField = { value?: string; isValid?: boolean; errorText?: string };

/** An edit brings the new value and no error; leaving the field brings its error and no value. */
export type FormInputReport = { isValid: boolean; value?: string; errorText?: string };

export type FormInputHandle = {
  focus: () => void;
  validate: (value?: string | null) => ValidationResult;
  /** Reports as when the focus leaves. */
  handleInputBlur: () => void;
};

export type FormInputProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style'> & {
  ref?: Ref<FormInputHandle>;
  onChange: (report: FormInputReport) => void;
  value?: string | null;
  /** Of the owner's record; the field asks its validations. */
  isValid?: boolean;
  label?: string;
  /** Shown beside the label. */
  errorText?: string | null;
  errorColor?: string;
  themeColor?: string;
  /** A blank text is invalid. */
  required?: boolean;
  /** Those at the field's creation count. */
  validations?: FormValidations;
  isInitiallyFocused?: boolean;
  isInitiallyOnChange?: boolean;
  shouldTriggerOnChangeWhenBlur?: boolean;
  /** Keeps the label above an empty field. */
  showLabelOnTop?: boolean;
  viewProps?: ViewProps;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

const brandsWithoutEmailKeyboard = ['redmi', 'xiaomi', 'poco', 'pocophone'];

/** From Android 10 on, these phones fail at the e-mail keyboard's caret. */
const failsAtEmailKeyboard = () =>
  brandsWithoutEmailKeyboard.includes(getDeviceBrand().toLowerCase()) &&
  Number.parseInt(getDeviceInfo().getSystemVersion(), 10) >= 10;

/**
 * A line of text with a label. It keeps nothing: its owner passes back the value and the error that it reports. One that
 * isn't editable shows a value that is chosen elsewhere.
 */
export function FormInput({
  ref,
  onChange,
  value,
  isValid: _isValid,
  label,
  errorText,
  errorColor = vardumColors.red,
  themeColor = vardumColors.green,
  required = false,
  validations,
  isInitiallyFocused = false,
  isInitiallyOnChange = true,
  shouldTriggerOnChangeWhenBlur = true,
  showLabelOnTop = false,
  keyboardType,
  caretHidden,
  editable = true,
  onFocus,
  onBlur,
  viewProps,
  style,
  labelStyle,
  inputStyle,
  ...inputProps
}: FormInputProps) {
  const navigation = use(NavigationContext);
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(isInitiallyFocused);
  const [check] = useState(() => createValidation(validations));
  const [withPlainKeyboard] = useState(() => keyboardType === 'email-address' && failsAtEmailKeyboard());

  const validate = (text?: string | null) => check(text, required);
  const report = (written: string) => {
    // Keyboards put a blank behind an address that they offer.
    const text = keyboardType === 'email-address' ? written.trim() : written;
    onChange({ isValid: validate(text).isValid, value: text, errorText: '' });
  };
  const focus = () => input.current?.focus();
  const handleInputBlur = () => {
    if (shouldTriggerOnChangeWhenBlur) onChange(validate(value));
  };
  useImperativeHandle(ref, () => ({ focus, validate, handleInputBlur }));

  const reportFirst = useEffectEvent(() => {
    if (isInitiallyOnChange) onChange({ isValid: validate(value).isValid });
  });
  useEffect(() => reportFirst(), []);

  const field = useMissingField(Boolean(errorText));
  const hasText = Boolean(value);
  // The label decides for the whole field, so that nothing changes sides while the member types.
  const isRightToLeft = isRTL(label || value);
  const textSide = isRightToLeft && styles.right;
  const lineColor = errorText ? errorColor : isFocused ? themeColor : undefined;
  return (
    <View {...viewProps} ref={field} style={[styles.field, style]}>
      <FloatingLabel
        {...{ label, errorText, errorColor, hasText, isRightToLeft }}
        isOnTop={hasText || showLabelOnTop}
        from="bottom"
        inside={8}
        above={32}
        onPress={focus}
        style={labelStyle}
      />
      {editable ? (
        <TextInput
          allowFontScaling={false}
          aria-label={label}
          spellCheck
          underlineColorAndroid={vardumColors.transparent}
          selectionColor={themeColor}
          autoFocus={isInitiallyFocused}
          {...inputProps}
          ref={input}
          value={value ?? ''}
          keyboardType={withPlainKeyboard ? 'default' : keyboardType}
          caretHidden={withPlainKeyboard || caretHidden}
          onChangeText={report}
          onFocus={event => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setIsFocused(false);
            onBlur?.(event);
            // Who has gone on to another screen needs no telling what is wrong here.
            if (navigation?.isFocused() ?? true) handleInputBlur();
          }}
          style={[styles.input, textSide, inputStyle]}
        />
      ) : (
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.input, styles.text, textSide, inputStyle]}>
          {value}
        </Text>
      )}
      {/* Covers the thin line, so that nothing below the field moves. */}
      {lineColor !== undefined && <View style={[styles.thickLine, { backgroundColor: lineColor }]} />}
    </View>
  );
}

const INPUT_HEIGHT = isIOS ? 35 : 41;

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    paddingTop: 25,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  input: {
    ...withoutFocusRing,
    height: INPUT_HEIGHT,
    padding: 0,
    fontSize: 16,
    fontFamily: vardumFonts.regular,
    fontWeight: vardumFontWeights.regular,
    textAlign: 'left',
    color: vardumColors.b30,
  },
  text: { lineHeight: INPUT_HEIGHT },
  right: { textAlign: 'right' },
  thickLine: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 2 },
});
