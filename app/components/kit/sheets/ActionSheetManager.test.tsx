import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { openActionSheet } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';
import { apiCommands } from '@/store/requests/apiCommands';
import { Logger } from '@/telemetry/log/Logger';

import { ActionSheetManager } from './ActionSheetManager';
import { withStore } from '../../../../test/withStore';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function open(definition: Parameters<typeof openActionSheet>[0]) {
  const store = makeStore();
  render(<ActionSheetManager />, withStore(store));
  act(() => void store.dispatch(openActionSheet(definition)));
  return { store, isOpen: () => store.getState().general.actionSheet !== null };
}

const texts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

it('runs the row’s action, then closes', () => {
  const opened: boolean[] = [];
  const { isOpen } = open({
    options: [{ id: 'save', text: 'Save', shouldClose: true, action: () => opened.push(isOpen()) }],
  });
  fireEvent.press(screen.getByText('Save'));
  expect(opened).toEqual([true]);
  expect(isOpen()).toBe(false);
  expect(texts()).toEqual([]);
});

it('lets a row put another sheet in its place', () => {
  const reasons = { options: [{ id: 'spam', text: 'Spam' }] };
  const { store } = open({
    options: [{ id: 'report', text: 'Report', action: () => store.dispatch(openActionSheet(reasons)) }],
  });
  fireEvent.press(screen.getByText('Report'));
  expect(texts()).toEqual(['Spam']);
});

it('tells of the cancel row, but not of the back button', () => {
  const whenCancelled: boolean[] = [];
  const cancellable = () => ({
    options: [],
    hasCancelButton: true,
    onCancel: () => whenCancelled.push(isOpen()),
  });
  const { store, isOpen } = open(cancellable());
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(isOpen()).toBe(false);
  act(() => jest.runAllTimers());
  expect(whenCancelled).toEqual([]);

  act(() => void store.dispatch(openActionSheet(cancellable())));
  fireEvent.press(screen.getByText('Cancel'));
  act(() => jest.runAllTimers());
  expect(whenCancelled).toEqual([false]);
});

it('asks a function for its rows at each opening', () => {
  let name = 'Mute';
  const getSheet = () => ({ options: [{ id: 'mute', text: name, shouldClose: true }] });
  const { store } = open(getSheet);
  fireEvent.press(screen.getByText('Mute'));
  name = 'Unmute';
  act(() => void store.dispatch(openActionSheet(getSheet)));
  expect(texts()).toEqual(['Unmute']);
});

it('offers a way out of a sheet without rows, and reports it', () => {
  const report = jest.spyOn(Logger, 'error').mockReturnValue(undefined);
  const { isOpen } = open(JSON.parse('{"header": {"text": "Broken"}}'));
  expect(texts()).toEqual(['Broken', 'Cancel']);
  expect(report).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Cancel'));
  expect(isOpen()).toBe(false);
});

it('gives a function what sends the commands of its rows', () => {
  const join = jest.spyOn(apiCommands.groups, 'join').mockReturnValue(new Promise(() => {}));
  const group = { groupId: 'g1' };
  open(({ apiCommand }) => ({
    options: [{ id: 'join', text: 'Join', action: () => void apiCommand('groups.join', group) }],
  }));
  fireEvent.press(screen.getByText('Join'));
  expect(join).toHaveBeenCalledWith(group);
});

it.each<[string[], 'row' | 'row-reverse']>([
  [['עריכה', 'מחיקה'], 'row-reverse'],
  [['עריכה', 'Delete'], 'row'],
  [['עריכה', ''], 'row'],
])('lays %j out in a %s', (labels, flexDirection) => {
  open({ options: labels.map(text => ({ id: text, text, testID: `row-${text}` })) });
  expect(screen.getByTestId('row-עריכה')).toHaveStyle({ flexDirection });
});
