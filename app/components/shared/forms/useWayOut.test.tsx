import { act, render, screen, userEvent } from '@testing-library/react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { i18n } from '@/i18n/i18n';
import { back } from '@/platform/back/back';

import { useWayOut } from './useWayOut';

let pressBack = () => false;
jest.spyOn(back, 'onPress').mockImplementation(listener => {
  pressBack = listener;
  return () => {};
});

const leave = jest.fn();
let answer = () => {};
const submit = () => new Promise<void>(resolve => (answer = resolve));

function Form({ isChanged }: { isChanged: boolean }) {
  const wayOut = useWayOut({ isChanged, leave, submit });
  return (
    <>
      <TextButton onPress={wayOut.leave}>Cancel</TextButton>
      <TextButton onPress={() => void wayOut.submit()}>Save</TextButton>
      {wayOut.question}
    </>
  );
}

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const exits: [string, () => unknown][] = [
  ['the cancel button', () => userEvent.press(screen.getByText('Cancel'))],
  ['the phone’s back button', () => act(() => void expect(pressBack()).toBe(true))],
];

it.each(exits)('asks by %s before what is written is lost', async (_, tryToLeave) => {
  const { rerender } = render(<Form isChanged />);
  await tryToLeave();
  await userEvent.press(screen.getByText('Keep'));
  expect(leave).not.toHaveBeenCalled();
  await tryToLeave();
  await userEvent.press(screen.getByText('Discard'));
  expect(leave).toHaveBeenCalledTimes(1);

  rerender(<Form isChanged={false} />);
  await tryToLeave();
  expect(leave).toHaveBeenCalledTimes(2);
});

it.each(exits)('offers nobody by %s to throw away what is on its way', async (_, tryToLeave) => {
  render(<Form isChanged />);
  await userEvent.press(screen.getByText('Save'));
  await tryToLeave();
  expect(screen.queryByText('Discard')).toBeNull();
  expect(leave).not.toHaveBeenCalled();

  await act(async () => answer());
  await tryToLeave();
  expect(screen.getByText('Discard')).toBeOnTheScreen();
});
