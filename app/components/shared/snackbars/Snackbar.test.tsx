import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { navigationService } from '@/shell/navigation/navigationService';
import { showSnackbar } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';

import { Snackbar } from './Snackbar';
import { withStore } from '../../../../test/withStore';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Animated, 'stagger').mockImplementation(() => {
    let timer: ReturnType<typeof setTimeout>;
    return {
      start: onEnd => void (timer = setTimeout(() => onEnd?.({ finished: true }), 500)),
      stop: () => clearTimeout(timer),
      reset: () => {},
    };
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const layOut = () => fireEvent(screen.getByTestId('snackbar'), 'layout', { nativeEvent: { layout: { height: 90 } } });
const isSeen = () => screen.queryByText('Message Sent!') !== null;

function draw() {
  const store = makeStore();
  render(<Snackbar />, withStore(store));
  const show = (content: object) =>
    act(() => store.dispatch(showSnackbar({ snackbarType: 'chat', ...content }, { dismissAfter: 5000 })));
  return { store, show };
}

it('leaves after its time, and comes back with what it is shown for next', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  const { show } = draw();
  show({ user: { id: 'a', name: 'Ada' }, channelId: 'one' });
  layOut();
  wait(4900);
  expect(isSeen()).toBe(true);
  wait(100);
  wait(500);
  expect(isSeen()).toBe(false);

  show({ user: { id: 'b', name: 'Ben', media: { thumbnail: 'ben.png' } }, channelId: 'two' });
  wait(1000);
  fireEvent.press(screen.getByText('Message Sent!'));
  expect(navigate.mock.calls).toEqual([
    ['Chat', { participantId: 'b', participantName: 'Ben', participantAvatar: 'ben.png', channelId: 'two' }],
  ]);
  wait(500);
  expect(isSeen()).toBe(false);
});

it('only hides at a press when it was shown without a member', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  const { store, show } = draw();
  show({});
  fireEvent.press(screen.getByText('Message Sent!'));
  expect(store.getState().general.snackbars.chat?.isVisible).toBe(false);
  expect(navigate).not.toHaveBeenCalled();
});
