import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { GroupRulesModal } from './GroupRulesModal';
import { makeAnsweringStore } from '../../../../../test/answeringStore';
import { withStore } from '../../../../../test/withStore';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const onAccept = jest.fn();
const onClose = jest.fn();

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

async function open(answer: object, rules?: string) {
  const { store, requests } = makeAnsweringStore({}, { 'groups.getGroup': answer });
  render(<GroupRulesModal show id="g" rules={rules} onAccept={onAccept} onClose={onClose} />, withStore(store));
  const wasWaiting = screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
  await act(async () => {});
  const isWaiting = screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
  return { requests, wasWaiting, isWaiting };
}

const groupWith = (rules?: string) => ({ data: { id: 'g', name: 'Cooks', rules } });

test.each([
  ['loads the rules once', groupWith('Be kind.'), 0, 1],
  ['ends for a group without rules', groupWith(''), 0, 0],
  ['ends with a word when they can’t be had', new Error('500'), 1, 0],
])('the wait %s', async (_, answer, alerts, texts) => {
  const { requests, wasWaiting, isWaiting } = await open(answer);
  expect([wasWaiting, isWaiting, requests.length, alert.mock.calls.length]).toEqual([true, false, 1, alerts]);
  expect(screen.queryAllByText('Be kind.')).toHaveLength(texts);
});

test('given rules need no loading; each answer calls its own callback', async () => {
  const { requests, wasWaiting } = await open(new Error('not asked'), 'Be kind.');
  expect([requests.length, wasWaiting]).toEqual([0, false]);
  await userEvent.press(screen.getByText('Accept'));
  expect([onAccept, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await userEvent.press(screen.getByText('Cancel'));
  expect([onAccept, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
