import { useImperativeHandle, useRef, useState, type ComponentProps, type Ref } from 'react';
import { Animated, StyleSheet, View, type TextInput as PlatformTextInput } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { AwesomeIcon } from '@/components/kit/icons';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

export type HeaderSearchInputHandle = { focus: () => void };

type Props = Omit<ComponentProps<typeof TextInput>, 'ref' | 'onPress' | 'testID' | 'placeholder'> & {
  ref?: Ref<HeaderSearchInputHandle>;
  /** The field takes text; otherwise it is a button that leads to a search. */
  searchMode?: boolean;
  searchPlaceholder?: string;
  closeButtonPlaceholder?: string;
  /** The field is pressed outside search mode. */
  onPress?: () => void;
  /** The field is to be emptied. */
  onCancel?: () => void;
  /** Draws a text after the field that closes the search. */
  onPressClose?: () => void;
  /** A line under the text in place of a frame. */
  isOnboarding?: boolean;
  mainColor?: string;
  isSearchIcon?: boolean;
  testId?: string;
};

/** The search field of headers. */
export function HeaderSearchInput({
  ref,
  value,
  searchMode = false,
  searchPlaceholder,
  closeButtonPlaceholder,
  onPress,
  onCancel,
  onPressClose,
  isOnboarding = false,
  mainColor = vardumColors.green,
  isSearchIcon = true,
  testId = 'headerSearchInput',
  onFocus,
  onBlur,
  ...inputProps
}: Props) {
  const { t } = useTexts();
  const prompt = searchPlaceholder ?? t('header.search');
  const input = useRef<PlatformTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const glow = useAnimation({ initialValue: 0, value: isFocused ? 1 : 0, duration: 150 });

  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));

  // The onboarding's line turns with its own words, so that nothing changes sides while the newcomer types.
  const isRightToLeft = isRTL(isOnboarding ? prompt : value || t('home.search_placeholder'));
  const fieldStyle = [
    turnedRow(isRightToLeft),
    styles.field,
    isOnboarding ? styles.underlined : [styles.frame, isFocused && { borderColor: mainColor }],
  ];
  const searchIcon = isSearchIcon && <AwesomeIcon name="search" weight="solid" size={16} color={mainColor} />;

  if (!searchMode) {
    return (
      <Touchable activeOpacity={0.7} onPress={onPress} testID={testId} style={[styles.place, fieldStyle]}>
        {searchIcon}
        <Text
          size={16}
          numberOfLines={1}
          color={vardumColors.b30}
          style={[styles.text, isRightToLeft ? styles.right : styles.left]}>
          {prompt || t('home.search_placeholder')}
        </Text>
      </Touchable>
    );
  }

  const cancel = () => {
    onCancel?.();
    // Other words follow; a browser would leave the keyboard to the button.
    input.current?.focus();
  };
  const cancelLook = isOnboarding
    ? { iconName: 'times', size: 20, iconColor: mainColor }
    : { iconName: 'times-circle', size: 18, iconColor: vardumColors.b60 };
  return (
    <View style={[turnedRow(isOnboarding && isRightToLeft), styles.row]}>
      <View style={styles.place}>
        {!isOnboarding && <Animated.View style={[styles.glow, castGlow(mainColor), { opacity: glow }]} />}
        <View style={fieldStyle}>
          {searchIcon}
          <TextInput
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            placeholderTextColor={vardumColors.b70}
            {...inputProps}
            ref={input}
            value={value}
            placeholder={prompt}
            caretColor={mainColor}
            testID={testId}
            aria-label={prompt}
            containerStyle={styles.text}
            inputStyle={styles.input}
            onFocus={event => {
              onFocus?.(event);
              setIsFocused(true);
            }}
            onBlur={event => {
              onBlur?.(event);
              setIsFocused(false);
            }}
          />
          {Boolean(value) && <QueryCancelIcon {...cancelLook} onPress={cancel} style={styles.cancel} />}
        </View>
      </View>
      {onPressClose && (
        <Touchable onPress={onPressClose}>
          <Text size={16} lineHeight={30} color={mainColor}>
            {closeButtonPlaceholder ?? t('onboarding.search_country.close_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const castGlow = (color: string) => dropShadow(color, { opacity: 0.3, offsetY: 2 });

const styles = StyleSheet.create({
  row: { flex: 1, gap: 10 },
  place: { flex: 1 },
  glow: { position: 'absolute', inset: 0, borderRadius: 10 },
  field: {
    gap: 8,
    height: 39,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
  frame: { paddingHorizontal: 10, borderWidth: 1, borderColor: vardumColors.b70 },
  underlined: { borderRadius: 0, borderBottomWidth: 1, borderBottomColor: vardumColors.b80 },
  text: { flex: 1 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  input: { padding: 0, fontSize: 16, lineHeight: 18, color: vardumColors.b30 },
  // It stands after the text, which never runs under it.
  cancel: { position: 'relative', right: 0 },
});
