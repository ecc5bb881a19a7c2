import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Animated, AppState, type AppStateStatus } from 'react-native';

import { back } from '@/platform/back/back';
import { deviceScreen } from '@/platform/screen/screen';
import type { ScreenOrientation } from '@/platform/screen/types';
import { makeStore } from '@/store/makeStore';

import { useAnimation } from './useAnimation';
import { useAppStateEffect } from './useAppStateEffect';
import { useBackHandler } from './useBackHandler';
import { useDenormalizedData } from './useDenormalizedData';
import { useLandscape } from './useLandscape';
import { useUserNationalityGroupId } from './useUser';
import { withStore } from '../../../../test/withStore';
import { UnderSheet } from '../sheets/UnderSheet';

afterEach(() => jest.restoreAllMocks());

it('turns with the device and leaves the app upright', () => {
  let turn = (_to: ScreenOrientation) => {};
  const calls: string[] = [];
  jest.spyOn(deviceScreen, 'lockPortrait').mockImplementation(() => void calls.push('lock'));
  jest.spyOn(deviceScreen, 'unlockRotation').mockImplementation(() => void calls.push('unlock'));
  jest.spyOn(deviceScreen, 'onOrientation').mockImplementation(listener => {
    turn = listener;
    return () => calls.push('stop');
  });
  const { result, unmount } = renderHook(useLandscape);
  const after = (orientation: ScreenOrientation) => {
    act(() => turn(orientation));
    return result.current;
  };

  expect(result.current).toBe(false);
  expect(after('LANDSCAPE')).toBe(true);
  expect(after('PORTRAITUPSIDEDOWN')).toBe(false);
  unmount();
  expect(calls).toEqual(['unlock', 'lock', 'unlock', 'lock', 'stop']);
});

it('starts an animation for each new target only', () => {
  const timing = jest.spyOn(Animated, 'timing');
  const { rerender } = renderHook(
    (props: { value: number; duration: number }) => useAnimation({ initialValue: 0, ...props }),
    { initialProps: { value: 1, duration: 100 } },
  );
  rerender({ value: 1, duration: 200 });
  rerender({ value: 2, duration: 300 });
  expect(timing.mock.calls.map(([, { toValue, duration }]) => [toValue, duration])).toEqual([
    [1, 100],
    [2, 300],
  ]);
});

it('asks the latest handler of the back button, while nothing lies over the view', () => {
  const listeners = new Set<() => boolean>();
  jest.spyOn(back, 'onPress').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const focusListeners = new Set<() => void>();
  let isFocused = true;
  let isUnderSheet = false;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      focusListeners.add(listener);
      return () => focusListeners.delete(listener);
    },
  };
  const { rerender, unmount } = renderHook(useBackHandler, {
    initialProps: () => false,
    wrapper: ({ children }) => (
      <NavigationContext value={navigation as never}>
        <UnderSheet value={isUnderSheet}>{children}</UnderSheet>
      </NavigationContext>
    ),
  });
  const press = () => [...listeners].map(listener => listener());
  const focus = (isNow: boolean) => {
    isFocused = isNow;
    act(() => focusListeners.forEach(listener => listener()));
  };
  rerender(() => true);
  expect(press()).toEqual([true]);

  focus(false);
  expect(press()).toEqual([]);
  focus(true);
  expect(press()).toEqual([true]);

  isUnderSheet = true;
  rerender(() => true);
  expect(press()).toEqual([]);
  isUnderSheet = false;
  rerender(() => true);
  expect(press()).toEqual([true]);

  unmount();
  expect(press()).toEqual([]);
});

it('tells the first callback of each change of the app state', () => {
  let change = (_to: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener;
    return { remove: () => {} };
  });
  AppState.currentState = 'active';
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(useAppStateEffect, { initialProps: first });
  rerender(second);
  act(() => change('background'));
  act(() => change('active'));
  expect(first.mock.calls).toEqual([
    [{ prevAppState: 'active', appState: 'background' }],
    [{ prevAppState: 'background', appState: 'active' }],
  ]);
  expect(second).not.toHaveBeenCalled();
  expect(result.current).toEqual({ appState: 'active' });
});

describe('with the store', () => {
  const store = makeStore();
  const { wrapper } = withStore(store);

  it('has no nationality group while nobody is signed in', () => {
    expect(renderHook(useUserNationalityGroupId, { wrapper }).result.current).toBeUndefined();
  });

  it('finds an entity by its id, redraws for its changes alone and lives with an unknown one', () => {
    let drawings = 0;
    const useCounted = (dataProp: unknown) => {
      drawings += 1;
      return useDenormalizedData(dataProp);
    };
    const { result, rerender } = renderHook(useCounted, { wrapper, initialProps: 'g1' as unknown });
    const put = (name: string) =>
      act(
        () => void store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { groups: { g1: { id: 'g1', name } } } } }),
      );
    expect(result.current).toEqual({});
    put('Cooks');
    expect(result.current).toEqual({ id: 'g1', name: 'Cooks' });
    act(() => void store.dispatch({ type: 'API_COMMAND_REQUEST', payload: { command: 'auth.signIn' } }));
    expect(drawings).toBe(2);
    rerender({ id: 'x', name: 'A record as it came' });
    expect(result.current).toEqual({ id: 'x', name: 'A record as it came' });
  });
});
