import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Modal } from 'react-native';

import { navigationService } from '@/shell/navigation/navigationService';
import { toggleAppMenu } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';
import { analytics } from '@/telemetry/analytics';

import { AppMenu } from './AppMenu';
import { withStore } from '../../../../../test/withStore';

let opened: jest.SpyInstance;
/** Ends the slide that runs. */
let endSlide: () => void;
let told: jest.Mock;
beforeEach(() => {
  jest.spyOn(Animated, 'timing').mockImplementation(() => ({
    start: onEnd => (endSlide = () => act(() => onEnd?.({ finished: true }))),
    stop: () => {},
    reset: () => {},
  }));
  opened = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  told = jest.fn();
  jest.spyOn(analytics.viewEvents, 'screenView').mockReturnValue({ name: '', params: {}, dispatch: told });
});
afterEach(() => jest.restoreAllMocks());

function openMenu() {
  const store = makeStore();
  render(<AppMenu />, withStore(store));
  act(() => void store.dispatch(toggleAppMenu()));
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  return { store, isShown: () => store.getState().general.isAppMenuShown };
}

it('tells of its opening when it has slid up', () => {
  openMenu();
  expect(told).not.toHaveBeenCalled();
  endSlide();
  expect(told).toHaveBeenCalledTimes(1);
});

it('goes where the first press leads, and stays closed', () => {
  const { isShown } = openMenu();
  endSlide();
  fireEvent.press(screen.getByTestId('settingsButton'));
  expect(opened.mock.calls).toEqual([['Settings', { fromAppMenu: true }]]);
  expect(isShown()).toBe(true);
  fireEvent.press(screen.getByTestId('appMenuEventsRow'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  endSlide();
  expect(opened).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(false);
});

it('doesn’t come back when something else has closed it on its way down', () => {
  const { store, isShown } = openMenu();
  endSlide();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  act(() => void store.dispatch(toggleAppMenu()));
  endSlide();
  expect(isShown()).toBe(false);
});
