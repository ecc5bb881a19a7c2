import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AxiosError } from 'axios';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { i18n } from '@/i18n/i18n';
import { back } from '@/platform/back/back';
import { dialogs } from '@/platform/dialogs/dialogs';

import { useWayOut } from './useWayOut';

let pressBack = () => false;
jest.spyOn(back, 'onPress').mockImplementation(listener => {
  pressBack = listener;
  return () => {};
});
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);

let isOnShow = true;
let listeners: { event: string; listener: () => void }[] = [];
const navigation = {
  isFocused: () => isOnShow,
  setOptions: () => {},
  addListener: (event: string, listener: () => void) => {
    const entry = { event, listener };
    listeners.push(entry);
    return () => (listeners = listeners.filter(each => each !== entry));
  },
};
const show = (isShown: boolean) =>
  act(async () => {
    isOnShow = isShown;
    listeners.forEach(({ event, listener }) => event === (isShown ? 'focus' : 'blur') && listener());
  });

const leave = jest.fn();
const goOn = jest.fn();
const save = jest.fn();
let answer = (_?: Error) => {};

function Form({ isChanged }: { isChanged: boolean }) {
  const wayOut = useWayOut({ isChanged, leave });
  const send = () =>
    new Promise<() => void>((resolve, reject) => {
      save();
      answer = error => (error ? reject(error) : resolve(goOn));
    });
  return (
    <>
      <TextButton onPress={wayOut.leave}>Cancel</TextButton>
      <TextButton onPress={() => void wayOut.send(send)}>Save</TextButton>
      {wayOut.question}
    </>
  );
}

const open = (isChanged = true) =>
  render(<Form isChanged={isChanged} />, {
    wrapper: ({ children }) => <NavigationContext value={navigation as never}>{children}</NavigationContext>,
  });
const press = (words: string) => userEvent.press(screen.getByText(words));

beforeAll(() => i18n.init());
beforeEach(() => {
  jest.clearAllMocks();
  isOnShow = true;
  listeners = [];
});

const exits: [string, () => unknown][] = [
  ['the cancel button', () => press('Cancel')],
  ['the phone’s back button', () => act(() => void expect(pressBack()).toBe(true))],
];

it.each(exits)('asks by %s before what is written is lost', async (_, tryToLeave) => {
  const { rerender } = open();
  await tryToLeave();
  await press('Keep');
  expect(leave).not.toHaveBeenCalled();
  await tryToLeave();
  await press('Discard');
  expect(leave).toHaveBeenCalledTimes(1);

  rerender(<Form isChanged={false} />);
  await tryToLeave();
  expect(leave).toHaveBeenCalledTimes(2);
});

describe.each(exits)('who wants to leave by %s what is being sent', (_, tryToLeave) => {
  beforeEach(async () => {
    open();
    await press('Save');
    await tryToLeave();
    expect(screen.queryByText('Discard')).toBeNull();
    expect(leave).not.toHaveBeenCalled();
  });

  it('goes on with the answer, if they still think about it', async () => {
    await act(async () => answer());
    expect(screen.queryByText('Leave')).toBeNull();
    expect(goOn).toHaveBeenCalledTimes(1);
  });

  it('may leave, and is led nowhere by the answer', async () => {
    await press('Leave');
    expect(leave).toHaveBeenCalledTimes(1);
    await show(false);
    await act(async () => answer());
    expect(goOn).not.toHaveBeenCalled();
  });

  const fail = (status?: number) =>
    act(async () => answer(Object.assign(new AxiosError(), status && { response: { status } })));

  it.each([
    ['a refusal', 400, 'Your changes will be discarded.'],
    ['no answer', undefined, /unclear whether this has gone through/],
    ['an answer from elsewhere', 200, /unclear whether this has gone through/],
  ])('has all there again after %s, and is told what becomes of it', async (_, status, told) => {
    await fail(status);
    expect(screen.queryByText('Leave')).toBeNull();
    expect(alert).toHaveBeenCalledTimes(1);
    await tryToLeave();
    expect(screen.getByText(told)).toBeOnTheScreen();
  });

  it('still may have sent it when only a second try is refused', async () => {
    await fail();
    await press('Save');
    await fail(400);
    await tryToLeave();
    expect(screen.getByText(/unclear whether this has gone through/)).toBeOnTheScreen();
  });
});

it('leads on from what was sent once the member is back, and sends nothing more on the way', async () => {
  open();
  await press('Save');
  await show(false);
  await act(async () => answer());
  expect(goOn).not.toHaveBeenCalled();

  goOn.mockImplementationOnce(() => (isOnShow = false));
  await show(true);
  expect(goOn).toHaveBeenCalledTimes(1);
  await press('Save');
  expect(save).toHaveBeenCalledTimes(1);
});
