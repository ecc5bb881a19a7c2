import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Form } from '@/components/shared/forms/Form';
import { FormInput, type FormField } from '@/components/shared/forms/FormInput';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormSectionSeparator } from '@/components/shared/forms/FormSectionSeparator';
import { FormTextArea } from '@/components/shared/forms/FormTextArea';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { PasswordInput } from '@/components/shared/forms/PasswordInput';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

type FieldProps = Omit<ComponentProps<typeof FormInput>, 'onChange'> & { initially?: FormField };

function Field({ initially = {}, ...inputProps }: FieldProps) {
  const [field, setField] = useState(initially);
  return <FormInput {...field} {...inputProps} onChange={report => setField({ ...field, ...report })} />;
}

export const examples: Examples = {
  'FormInput, empty and filled': ({ word, name, sentence }) => (
    <>
      <Field label={word} />
      <Field label={word} initially={{ value: name }} />
      <Field label={sentence} initially={{ value: sentence }} />
      <Field label={word} showLabelOnTop />
    </>
  ),
  'FormInput, with an error': ({ word, name, sentence }) => (
    <>
      <Field required label={word} initially={{ errorText: word }} />
      <Field label={word} initially={{ value: name, errorText: sentence }} />
      <Field label={word} initially={{ value: name, errorText: word }} errorColor={vardumColors.cerise} />
    </>
  ),
  'FormInput, focused': ({ word, name }) => <Field isInitiallyFocused label={word} initially={{ value: name }} />,
  'FormInput, side by side': ({ word, name }) => (
    <View style={styles.row}>
      <Field label={word} style={styles.half} initially={{ value: name }} />
      <Field label={word} style={styles.half} initially={{ value: 'A', errorText: 'Minimum 2 characters' }} />
    </View>
  ),
  PasswordInput: () => {
    const [password, setPassword] = useState<FormField>({ value: '12345' });
    return <PasswordInput {...password} onChange={report => setPassword({ ...password, ...report })} />;
  },
  'FormTextArea, in a form': ({ title, word, paragraph }) => (
    <Form<{ about: string; rules: string }> initialState={{ about: paragraph }} onSubmit={() => {}}>
      {({ state, onChange }) => (
        <>
          <FormSection>
            <FormTitle>{title}</FormTitle>
            <FormTextArea label={word} value={state.about ?? ''} onChange={about => onChange({ about })} />
          </FormSection>
          <FormSectionSeparator />
          <FormSection>
            <FormTextArea label={word} value={state.rules ?? ''} onChange={rules => onChange({ rules })} />
          </FormSection>
        </>
      )}
    </Form>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  half: { flex: 1 },
});
