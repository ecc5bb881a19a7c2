import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type ReactNode,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { noHTMLtags } from '@/core/text/markup';
import { vardumColors } from '@/core/tokens';

import { FieldLabel, type LabelSize } from './FieldLabel';

export type OnboardingFieldReport = { value: string; isValid: boolean };

export type OnboardingInputFieldHandle = { showHint: () => void; hideHint: () => void; toggleHint: () => void };

type Props = {
  ref?: Ref<OnboardingInputFieldHandle>;
  /** An editable field reads it once and then keeps its own text; one that is only tapped follows it. */
  value?: string | null;
  /** A catalog text, which may hold inline tags. */
  label?: string;
  labelSize?: LabelSize;
  placeholderText?: string;
  /** Stands there until the text is valid. */
  placeholderIconName?: 'search' | 'envelope' | 'calendar';
  renderIcon?: (field: OnboardingFieldReport) => ReactNode;
  /** `renderIcon` draws the icon of the empty field too. */
  renderIconHandled?: boolean;
  /** Isn't asked about an empty text, which is never valid. */
  validate?: (text: string) => boolean;
  onChange?: (report: OnboardingFieldReport) => void;
  /** Only tapped: the value is chosen elsewhere. */
  isDummy?: boolean;
  onPress?: () => void;
  isDisabled?: boolean;
  /** Marks the field while it is empty. */
  showError?: boolean;
  /** Explains the field in a bubble, which an icon beside the label opens: a catalog text or a view. */
  hintText?: ReactNode;
  /** Whether the bubble shows at first. */
  hintVisible?: boolean;
  onPressHintIcon?: (before: { hintVisible: boolean }) => void;
  inputProps?: Omit<ComponentProps<typeof TextInput>, 'value' | 'onChange'>;
  /** Ends a field that is tapped, as far as its text leaves room. */
  picture?: ReactNode;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A line of text under a large label, to be typed or to be tapped. */
export function OnboardingInputField({
  ref,
  value,
  label = '',
  labelSize = 'normal',
  placeholderText = '',
  placeholderIconName,
  renderIcon,
  renderIconHandled = false,
  validate,
  onChange,
  isDummy = false,
  onPress,
  isDisabled = false,
  showError = false,
  hintText,
  hintVisible: isHintVisibleAtFirst = false,
  onPressHintIcon,
  inputProps,
  picture,
  testID,
  containerStyle,
}: Props) {
  const [typed, setTyped] = useState(value ?? '');
  const [hintVisible, setHintVisible] = useState(isHintVisibleAtFirst);

  const describe = (text: string) => ({ value: text, isValid: text !== '' && (validate?.(text) ?? true) });
  const field = describe(isDummy ? (value ?? '') : typed);
  const hasError = showError && field.value === '';

  const handleTyping = (text: string | null) => {
    const next = text ?? '';
    if (next === typed) return; // an emptied field reports itself twice
    setTyped(next);
    onChange?.(describe(next));
  };

  const chosen = isDummy ? field.value : undefined;
  const reported = useRef(chosen);
  const reportChosen = useEffectEvent(() => onChange?.(field));
  useEffect(() => {
    if (chosen !== undefined && chosen !== reported.current) reportChosen();
    reported.current = chosen;
  }, [chosen]);

  const toggleHint = () => {
    onPressHintIcon?.({ hintVisible });
    setHintVisible(!hintVisible);
  };
  useImperativeHandle(ref, () => ({
    showHint: () => setHintVisible(true),
    hideHint: () => setHintVisible(false),
    toggleHint,
  }));

  // The field's own words decide its direction, so that nothing changes sides while the member types.
  const isRightToLeft = isRTL(label || placeholderText);

  const renderFieldIcon = () => {
    if (renderIcon && (field.value !== '' || renderIconHandled)) return renderIcon(field);
    if (field.isValid) return <AwesomeIcon name="check" weight="solid" size={20} color={vardumColors.green} />;
    const color = hasError ? vardumColors.red : vardumColors.green;
    if (placeholderIconName === 'calendar') return <AwesomeIcon name="calendar" size={18} color={color} />;
    return placeholderIconName && <VardumIcon name={placeholderIconName} size={22} color={color} />;
  };
  const icon = <View style={styles.icon}>{renderFieldIcon()}</View>;

  return (
    <View style={containerStyle}>
      {(label !== '' || hintText !== undefined) && (
        <FieldLabel
          size={labelSize}
          hasError={hasError}
          isRightToLeft={isRightToLeft}
          hint={hintText}
          isHintVisible={hintVisible}
          onPressHint={toggleHint}>
          {label}
        </FieldLabel>
      )}
      {isDummy ? (
        <Touchable
          activeOpacity={0.5}
          aria-label={noHTMLtags(`${label} ${field.value || placeholderText}`).trim()}
          disabled={isDisabled}
          onPress={onPress}
          style={[turnedRow(isRightToLeft), styles.line, styles.tapped]}>
          {icon}
          <Text
            size={16}
            numberOfLines={1}
            medium={field.value !== ''}
            color={hasError ? vardumColors.red : field.value ? vardumColors.b30 : vardumColors.b60}
            style={[styles.text, isRightToLeft && styles.atRight, isDisabled && styles.disabled]}
            testID={testID}>
            {field.value || placeholderText}
          </Text>
          {picture && <View style={styles.picture}>{picture}</View>}
        </Touchable>
      ) : (
        <View style={styles.area}>
          <TextInput
            aria-label={noHTMLtags(label || placeholderText)}
            placeholder={placeholderText}
            placeholderTextColor={hasError ? vardumColors.red : vardumColors.b60}
            autoCorrect={false}
            testID={testID}
            containerStyle={styles.line}
            inputStyle={isRightToLeft ? styles.besideRightIcon : styles.besideLeftIcon}
            {...inputProps}
            value={typed}
            onChange={handleTyping}
          />
          <View style={[styles.overlay, isRightToLeft ? styles.right : styles.left]}>{icon}</View>
        </View>
      )}
    </View>
  );
}

const ICON_INSET = 16;
const ICON_WIDTH = 24;
const TEXT_INSET = ICON_INSET + ICON_WIDTH + 10;

const styles = StyleSheet.create({
  line: { height: 40, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  tapped: { gap: 10, paddingHorizontal: ICON_INSET },
  icon: { width: ICON_WIDTH, alignItems: 'center' },
  // Beside the icon, whatever its own direction.
  text: { flexGrow: 1, flexShrink: 1, textAlign: 'left' },
  // It gives way before the text loses a hair's breadth.
  picture: { flexShrink: 100_000, overflow: 'hidden' },
  atRight: { textAlign: 'right' },
  disabled: { opacity: 0.5 },
  area: { height: 55, justifyContent: 'center' },
  besideLeftIcon: { paddingLeft: TEXT_INSET, fontSize: 16 },
  besideRightIcon: { paddingRight: TEXT_INSET, fontSize: 16 },
  overlay: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  left: { left: ICON_INSET },
  right: { right: ICON_INSET },
});
