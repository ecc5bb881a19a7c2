import { act, render, screen, userEvent } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';
import { chatService } from '@/shell/session/chat/chatService';
import { makeStore } from '@/store/makeStore';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { InteractionsBar } from './InteractionsBar';
import { withStore } from '../../../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const log = jest.spyOn(Logger, 'error').mockReturnValue(undefined);
const lookUp = jest.spyOn(chatService, 'getChannelOrCreate');
const told = jest.fn();
jest
  .spyOn(analytics.actionEvents, 'clickToMessageAction')
  .mockImplementation(params => ({ name: '', params, dispatch: () => told(params.interactionType) }));

const ann = { id: 'ann', name: 'Ann', media: { thumbnail: 'ann.jpg' } };

/** What the service answers, as far as it is read. */
const channelWith = (interaction?: object): Awaited<ReturnType<typeof chatService.getChannelOrCreate>> =>
  Object.assign(Object.create(null), { cid: 'messaging:1', data: { interaction } });

beforeEach(() => {
  jest.clearAllMocks();
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  render(<InteractionsBar user={ann} withSeparators />, withStore(store));
});

const toChat = { participantId: 'ann', participantName: 'Ann', participantAvatar: 'ann.jpg' };

test.each([
  ['Message', undefined, 'Chat', toChat],
  ['Coffee', { type: 'coffee' }, 'Chat', toChat],
  ['Coffee', { type: 'drink' }, 'ChatInteraction', { user: ann }],
  ['Drink', undefined, 'ChatInteraction', { user: ann }],
])('%s after %j opens %s', async (label, last, screenName, params) => {
  lookUp.mockResolvedValue(channelWith(last));
  await userEvent.press(screen.getByText(label));
  expect(navigate.mock.calls).toEqual([[screenName, expect.objectContaining(params)]]);
  expect(told).toHaveBeenCalledTimes(1);
});

test('a conversation that can’t be had is told, and opens nothing', async () => {
  lookUp.mockRejectedValue(new Error('503'));
  await userEvent.press(screen.getByText('Coffee'));
  lookUp.mockResolvedValue(null);
  await userEvent.press(screen.getByText('Message'));
  expect([navigate, told, alert, log].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 2, 2]);
});

test('while the conversation is looked up, the same press counts once, and the last of several', async () => {
  const answers: (() => void)[] = [];
  lookUp.mockImplementation(() => new Promise(resolve => answers.push(() => resolve(channelWith()))));
  for (const label of ['Coffee', 'Coffee', 'Drink']) await userEvent.press(screen.getByText(label));
  expect(answers).toHaveLength(2);
  await act(async () => answers.forEach(answer => answer()));
  const interaction = { type: 'drink', senderId: 'me' };
  expect(navigate.mock.calls).toEqual([['ChatInteraction', expect.objectContaining({ interaction })]]);
});
