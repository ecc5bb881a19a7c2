import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { ComponentProps } from 'react';

import { Text } from '@/components/kit/texts/Text';
import { deleteGroup, getGroup, joinGroup } from '@/store/actions/groupActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';
import { ScreenErrorBoundary } from '../ScreenErrorBoundary';
import { useOpenedEntity } from './useOpenedEntity';

jest.spyOn(ErrorsLogger, 'boundaryError').mockReturnValue(undefined);
jest.spyOn(ErrorsLogger, 'apiCommandError').mockReturnValue(undefined);
jest.spyOn(ErrorsLogger, 'apiQueryError').mockReturnValue(undefined);
// React tells of errors that boundaries have caught.
jest.spyOn(console, 'error').mockReturnValue(undefined);

const tellView = jest.fn();
beforeEach(() => jest.clearAllMocks());

function GroupScreen({ isKnownWhole }: { isKnownWhole?: boolean }) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ groups }) => groups.byId.g);
  const { entity } = useOpenedEntity({
    known,
    isKnownWhole,
    load: () => dispatch(getGroup({ groupId: 'g' })),
    onOpened: group => tellView(group.name),
  });
  return <Text>{entity ? `${entity.name}, role ${entity.memberType}` : 'Loading'}</Text>;
}

const failure = (status: number) =>
  new AxiosError(`Request failed with status code ${status}`, undefined, undefined, undefined, {
    status,
  } as AxiosError['response']);

const settle = () => act(async () => {});
const group = { id: 'g', name: 'Hikers', memberType: '2' };

function open({ isKnown = true, isKnownWhole = false, answer = { data: group } as object } = {}) {
  const answers: Record<string, object> = {
    'groups.getGroup': answer,
    'groups.delete': {},
  };
  const { store, requests } = makeAnsweringStore({ groups: { byId: isKnown ? { g: group } : {} } }, answers);
  const focus = new Set<() => void>();
  const navigation = {
    isFocused: () => true,
    canGoBack: () => false,
    addListener: (_: string, listener: () => void) => {
      focus.add(listener);
      return () => focus.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  render(
    <NavigationContext value={navigation}>
      <ScreenErrorBoundary>
        <GroupScreen isKnownWhole={isKnownWhole} />
      </ScreenErrorBoundary>
    </NavigationContext>,
    withStore(store),
  );
  return {
    store,
    answers,
    getAsked: () => requests.filter(([name]) => name === 'groups.getGroup').length,
    comeBack: () => act(() => focus.forEach(listener => listener())),
  };
}

it('shows what is known at once, and tells of the visit once', async () => {
  open();
  expect(screen.getByText('Hikers, role 2')).toBeOnTheScreen();
  await settle();
  expect(tellView.mock.calls).toEqual([['Hikers']]);
});

it.each([403, 404])('loads anew after a refusal (%i), and keeps what is on the screen meanwhile', async status => {
  const { store, answers, getAsked } = open();
  answers['groups.join'] = failure(status);
  await settle();
  answers['groups.getGroup'] = { data: { ...group, memberType: '4' } };
  const user = { id: 'me', name: 'Me' };
  await act(() => store.dispatch(joinGroup({ groupId: 'g', user })).catch(() => {}));
  expect(screen.getByText('Hikers, role 4')).toBeOnTheScreen();
  expect(getAsked()).toBe(2);
  expect(tellView).toHaveBeenCalledTimes(1);
});

it.each([404, 410])('says that it is gone (%i)', async status => {
  open({ isKnown: false, answer: failure(status) });
  await settle();
  expect(screen.getByText('Oops, we seem to be lost!')).toBeOnTheScreen();
  expect(tellView).not.toHaveBeenCalled();
});

it('lives on what is known while there is no connection', async () => {
  open({ isKnownWhole: true, answer: failure(500) });
  await settle();
  expect(screen.getByText('Hikers, role 2')).toBeOnTheScreen();
  expect(tellView).not.toHaveBeenCalled();
});

it('stays as it is while the member leaves what they have deleted, and is gone for who comes back to it', async () => {
  const { store, comeBack } = open();
  await settle();
  await act(() => store.dispatch(deleteGroup({ groupId: 'g' })));
  expect(screen.getByText('Hikers, role 2')).toBeOnTheScreen();
  comeBack();
  expect(screen.getByText('Oops, we seem to be lost!')).toBeOnTheScreen();
});
