import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View, type TextInput as PlatformTextInput } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { QueryCancelIcon } from '../buttons/QueryCancelIcon';
import { AwesomeIcon } from '../icons';
import { TextInput } from './TextInput';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = Omit<ComponentProps<typeof TextInput>, 'ref' | 'placeholder' | 'children'> & {
  /** The field is to be emptied. */
  onCancel: () => void;
  placeholderText?: string;
};

/** A search field without a frame, with a magnifier while it is empty. */
export function SearchInput({ value, onCancel, placeholderText = '', inputStyle, ...inputProps }: Props) {
  const input = useRef<PlatformTextInput>(null);
  const isRightToLeft = isRTL(value || placeholderText);
  const cancel = () => {
    onCancel();
    // Other words follow; a browser would leave the keyboard to the button.
    input.current?.focus();
  };
  return (
    <TextInput
      autoCapitalize="none"
      autoCorrect={false}
      aria-label={placeholderText}
      {...inputProps}
      ref={input}
      value={value}
      inputStyle={[isRightToLeft ? styles.fieldFromRight : styles.field, inputStyle]}>
      {value ? (
        <QueryCancelIcon onPress={cancel} style={[styles.cancel, isRightToLeft && styles.cancelOnLeft]} />
      ) : (
        // A press on it reaches the field below.
        <View pointerEvents="none" style={[turnedRow(isRightToLeft), styles.placeholder]}>
          <AwesomeIcon name="search" size={14} color={vardumColors.b60} />
          <Text numberOfLines={1} color={vardumColors.b60} style={[styles.text, isRightToLeft && styles.right]}>
            {placeholderText}
          </Text>
        </View>
      )}
    </TextInput>
  );
}

const styles = StyleSheet.create({
  field: { paddingRight: 32 },
  fieldFromRight: { paddingLeft: 32 },
  cancel: { top: 0, bottom: 0, justifyContent: 'center' },
  cancelOnLeft: { left: 8, right: 'auto' },
  placeholder: {
    position: 'absolute',
    inset: 0,
    gap: 8,
    paddingHorizontal: 12,
  },
  text: { flex: 1 },
  right: { textAlign: 'right' },
});
