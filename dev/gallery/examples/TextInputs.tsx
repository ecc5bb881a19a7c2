import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { DummyTextInput } from '@/components/kit/inputs/DummyTextInput';
import { pale } from '@/components/kit/inputs/inputStyles';
import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles, vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

function Field({ value: initial = '', ...inputProps }: ComponentProps<typeof TextInput>) {
  const [value, setValue] = useState(initial);
  return (
    <TextInput
      containerStyle={styles.box}
      containerFocusStyle={styles.focused}
      inputStyle={styles.field}
      {...inputProps}
      value={value}
      onChange={setValue}>
      {Boolean(value) && <QueryCancelIcon onPress={() => setValue('')} style={styles.cancel} />}
    </TextInput>
  );
}

function Address({ value: initial, placeholder }: { value?: string; placeholder?: string }) {
  const [value, setValue] = useState(initial);
  return (
    <LocationInput
      value={value}
      placeholder={placeholder}
      style={[styles.box, styles.address]}
      onAddressChosen={address => setValue(address.value)}
      onClearAddress={() => setValue('')}
    />
  );
}

export const examples: Examples = {
  'TextInput, empty': ({ word }) => <Field placeholder={word} />,
  'TextInput, bare': ({ name }) => <TextInput value={name} />,
  'TextInput, with a frame and a cancel icon': ({ name }) => <Field value={name} />,
  'TextInput, 60 high': ({ title }) => <Field value={title} height={60} />,
  DummyTextInput: ({ name, sentence, word }) => (
    <View style={styles.column}>
      <DummyTextInput {...field} placeholder={word} withArrowCTA />
      <DummyTextInput {...field} text={name} withArrowCTA />
      <DummyTextInput {...field} text={sentence} />
    </View>
  ),
  'LocationInput, empty': ({ word }) => <Address placeholder={word} />,
  'LocationInput, with an address': ({ title }) => <Address value={title} />,
};

const field = { minHeight: POST_EDITOR_FIELD_HEIGHT, textStyle: postEditorCommonStyles.dummyInput, onPress: () => {} };

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 10, borderColor: vardumColors.b90 },
  focused: { borderColor: vardumColors.green, backgroundColor: pale(vardumColors.green, 10) },
  field: { paddingLeft: 12, paddingRight: 30 },
  cancel: { bottom: 0, justifyContent: 'center' },
  address: { paddingHorizontal: 12 },
  column: { gap: 10 },
});
