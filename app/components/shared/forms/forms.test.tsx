import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useState, type ComponentProps } from 'react';
import { Text } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { sessionRecording } from '@/platform/sessionRecording/sessionRecording';

import { Form } from './Form';
import { FormInput, type FormField, type FormInputHandle } from './FormInput';
import { PasswordInput } from './PasswordInput';

const REQUIRED = i18n.t('common.form.required_field');
const TOO_SHORT = i18n.t('common.form.password_min_chars', { minChars: 6 });

jest.useFakeTimers(); // the label moves

const report = jest.fn();
beforeEach(() => report.mockClear());

type FieldProps = Partial<ComponentProps<typeof FormInput>>;

/** Keeps what the field reports, as screens do. */
function Owner({ as: Input = FormInput, ...props }: FieldProps & { as?: typeof FormInput | typeof PasswordInput }) {
  const [field, setField] = useState<FormField>({ value: props.value ?? undefined });
  return (
    <Input
      label="Name"
      {...props}
      {...field}
      onChange={change => {
        report(change);
        setField({ ...field, ...change });
      }}
    />
  );
}

const never = jest.fn(() => ({ isValid: false, errorText: 'never' }));
const passes = (text: string) => ({ isValid: text === 'x ', errorText: '', break: true });

it.each<[string, FieldProps, { isValid: boolean; errorText: string }]>([
  ['', {}, { isValid: true, errorText: '' }],
  ['   ', { required: true, validations: [{ validator: never }] }, { isValid: false, errorText: REQUIRED }],
  ['  ', { validations: ['email'] }, { isValid: true, errorText: '' }],
  ['noa@mail', { validations: ['email'] }, { isValid: false, errorText: 'Please enter a valid Email' }],
  [
    'x',
    { validations: [{ type: 'minLength', value: 2, errorText: 'A' }, { validator: never }] },
    { isValid: false, errorText: 'A' },
  ],
  ['x ', { validations: [{ validator: passes }, { validator: never }] }, { isValid: true, errorText: '' }],
])('a field left with "%s", %j, says %j', (value, props, expected) => {
  const field = createRef<FormInputHandle>();
  render(<Owner {...props} value={value} ref={field} />);
  expect(report.mock.calls).toEqual([[{ isValid: expected.isValid }]]);

  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(report).toHaveBeenLastCalledWith(expected);
  expect(field.current?.validate(value)).toEqual(expected);
  expect(never).not.toHaveBeenCalled();
  expect(screen.getByText(expected.errorText || 'Name')).toBeTruthy();
});

it('forgives an error at the first edit and judges again when left', () => {
  const field = createRef<FormInputHandle>();
  render(<Owner as={PasswordInput} ref={field} />);
  const input = screen.getByLabelText('Name');
  fireEvent(input, 'blur');
  expect(screen.getByText(REQUIRED)).toBeTruthy();

  fireEvent.changeText(input, '12345');
  expect(report).toHaveBeenLastCalledWith({ isValid: false, value: '12345', errorText: '' });
  expect(screen.getByText('Name')).toBeTruthy();

  fireEvent(input, 'blur');
  expect(screen.getByText(TOO_SHORT)).toBeTruthy();
  fireEvent.changeText(input, '123456');
  expect(report).toHaveBeenLastCalledWith({ isValid: true, value: '123456', errorText: '' });
});

it('takes an address without the blank that a keyboard puts behind it', () => {
  render(<Owner keyboardType="email-address" validations={['email']} />);
  fireEvent.changeText(screen.getByLabelText('Name'), 'noa@mail.com ');
  expect(report).toHaveBeenLastCalledWith({ isValid: true, value: 'noa@mail.com', errorText: '' });
});

it('keeps a password out of recordings for as long as it is there', () => {
  const show = jest.fn();
  const hideScreen = jest.spyOn(sessionRecording, 'hideScreen').mockReturnValue(show);
  const { unmount } = render(<Owner as={PasswordInput} />);
  expect(hideScreen).toHaveBeenCalledTimes(1);
  expect(show).not.toHaveBeenCalled();
  unmount();
  expect(show).toHaveBeenCalledTimes(1);
});

it('shows a password only when asked to', async () => {
  render(<Owner as={PasswordInput} value="secret" />);
  expect(screen.getByLabelText('Name').props.secureTextEntry).toBe(true);
  await userEvent.press(screen.getByRole('switch'));
  expect(screen.getByLabelText('Name').props.secureTextEntry).toBe(false);
});

it('submits what was changed a moment ago, and empties the fields', async () => {
  type Values = { text: string; mediaUrl: string };
  const onSubmit = jest.fn((_values: Partial<Values>) => 'sent');
  const results: string[] = [];
  render(
    <Form<Values, string> initialState={{ text: 'Hello' }} onSubmit={onSubmit}>
      {({ state, onChange, onReset, onSubmit: submit }) => (
        <>
          <Text>{JSON.stringify(state)}</Text>
          <Text
            onPress={() => {
              onChange({ mediaUrl: 'picture' });
              results.push(submit());
              onReset();
              onChange({ text: 'Again' });
            }}>
            Send
          </Text>
        </>
      )}
    </Form>,
  );
  await userEvent.press(screen.getByText('Send'));
  expect(onSubmit.mock.calls).toEqual([[{ text: 'Hello', mediaUrl: 'picture' }]]);
  expect(results).toEqual(['sent']);
  expect(screen.getByText('{"text":"Again"}')).toBeTruthy();
});
