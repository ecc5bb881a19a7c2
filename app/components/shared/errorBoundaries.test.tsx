import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AxiosError, AxiosHeaders, type AxiosResponse } from 'axios';
import { Text } from 'react-native';

import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { i18n } from '@/i18n/i18n';
import { tellLinkArrival } from '@/shell/navigation/linkArrivals';
import { navigationService } from '@/shell/navigation/navigationService';
import * as signOut from '@/shell/session/signOut';
import { setConnection } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { withStore } from '../../../test/withStore';

const store = makeStore();
const { wrapper } = withStore(store);

let failure: unknown;
const Content = () => {
  if (failure) throw failure;
  return <Text>All is well</Text>;
};

let report: jest.SpyInstance;
let logout: jest.SpyInstance;
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  report = jest.spyOn(ErrorsLogger, 'boundaryError').mockReturnValue(undefined);
  logout = jest.spyOn(signOut, 'logout').mockReturnValue(async () => {});
});
afterEach(() => jest.restoreAllMocks());

const draw = (boundaryName?: string) =>
  render(
    <ScreenErrorBoundary boundaryName={boundaryName}>
      <Content />
    </ScreenErrorBoundary>,
    { wrapper },
  );

const pageOf = (name: string) => i18n.t(`error_boundaries.${name}.body`);
const hasButton = () => screen.queryByRole('button') !== null;

const response: AxiosResponse = {
  status: 401,
  data: {},
  statusText: '',
  headers: {},
  config: { headers: new AxiosHeaders() },
};
const refused = new AxiosError('Request failed', undefined, undefined, undefined, response);

const networkError = new Error('Network Error');

it.each<[string, unknown, string, boolean]>([
  ['', networkError, 'connection', true],
  ['', new Error('status code 500'), 'not_found', false],
  ['', new Error('404 or 403'), 'not_found', false],
  ['', new Error('status code 403'), 'members_only', false],
  ['', new Error('x is undefined'), 'default', true],
  ['', new Error(''), 'default', false],
  ['', { odd: true }, 'default', false],
  ['feed', new Error('status code 500'), 'feed', true],
  ['Modal', networkError, 'go_back', true],
  ['Modal', new Error('status code 404'), 'not_found', false],
  ['Modal', refused, 'default', true],
  ['feed', new Error('Unauthenticated 403'), 'members_only', false],
])('in a "%s", %p shows its page: %s', (boundaryName, error, page, withButton) => {
  failure = error;
  draw(boundaryName);
  expect(screen.getByText(pageOf(page))).toBeTruthy();
  expect(hasButton()).toBe(withButton);
  expect(report.mock.calls).toEqual([[boundaryName, error]]);
  const isLapsed = error === refused || String(error).includes('Unauthenticated');
  expect(logout).toHaveBeenCalledTimes(isLapsed ? 1 : 0);
});

it('tries again when asked, and when its parent draws it anew', async () => {
  failure = networkError;
  const { rerender } = draw();
  await userEvent.press(screen.getByRole('button'));
  expect(screen.getByText(pageOf('connection'))).toBeTruthy();
  expect(report).toHaveBeenCalledTimes(2);

  failure = undefined;
  rerender(
    <ScreenErrorBoundary>
      <Content />
    </ScreenErrorBoundary>,
  );
  expect(screen.getByText('All is well')).toBeTruthy();
});

it('tries again by itself once the connection is back', () => {
  failure = networkError;
  act(() => void store.dispatch(setConnection({ online: false })));
  draw();
  failure = undefined;
  act(() => void store.dispatch(setConnection({ online: true })));
  expect(screen.getByText('All is well')).toBeTruthy();
});

it('tries again when a link or a push leads to it', () => {
  failure = new Error('status code 500');
  draw();
  failure = undefined;
  act(() => tellLinkArrival());
  expect(screen.getByText('All is well')).toBeTruthy();
});

it('tries again when the member comes back to the screen', () => {
  const listeners = new Set<() => void>();
  const isFocused = jest.fn(() => true);
  const navigation = Object.assign(Object.create(null), {
    isFocused,
    canGoBack: () => false,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  const turn = (isOnShow: boolean) => {
    isFocused.mockReturnValue(isOnShow);
    act(() => listeners.forEach(listener => listener()));
  };
  failure = new Error('status code 500');
  render(
    <NavigationContext value={navigation}>
      <ScreenErrorBoundary>
        <Content />
      </ScreenErrorBoundary>
    </NavigationContext>,
    { wrapper },
  );
  failure = undefined;
  turn(false);
  expect(screen.queryByText('All is well')).toBeNull();
  turn(true);
  expect(screen.getByText('All is well')).toBeTruthy();
});

it('offers the way back from a modal', async () => {
  const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation(() => {});
  failure = new Error('x');
  draw('Modal');
  await userEvent.press(screen.getByRole('button'));
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('drops a failing item and keeps the others', () => {
  failure = new Error('x');
  render(
    <>
      <ItemErrorBoundary boundaryName="commentItem">
        <Content />
      </ItemErrorBoundary>
      <ItemErrorBoundary boundaryName="commentItem">
        <Text>Another</Text>
      </ItemErrorBoundary>
    </>,
  );
  expect(screen.toJSON()).toMatchObject({ type: 'Text', children: ['Another'] });
  expect(report).toHaveBeenCalledWith('commentItem', failure);
});
