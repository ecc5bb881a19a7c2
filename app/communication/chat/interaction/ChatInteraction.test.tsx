import { render, screen, userEvent } from '@testing-library/react-native';

import { navigationService } from '@/shell/navigation/navigationService';
import { ErrorModal } from '@/store/ErrorModal';
import { publishStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';
import { createChannel } from '../channelForTests';
import { ChatInteraction } from './ChatInteraction';

const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);
jest.spyOn(Logger, 'error').mockReturnValue(undefined);

const interaction = { type: 'coffee', senderId: 'me' };

async function show(chatStatus: number) {
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', name: 'Me' } } },
    { 'users.getStatusWithFriendshipStatus': { data: { ann: { chatStatus } } }, 'users.chatUnblockUser': {} },
  );
  publishStore(store);
  const channel = await createChannel({ users: [{ id: 'me' }, { id: 'ann' }] });
  const send = jest
    .spyOn(channel, 'sendMessage')
    .mockResolvedValue({ message: { id: '1', type: 'regular' }, duration: '' });
  const params = { channel, user: { id: 'ann', name: 'Ann Lee' }, interaction };
  render(
    <ChatInteraction navigation={Object.create(null)} route={{ key: 'r', name: 'ChatInteraction', params }} />,
    withStore(store),
  );
  await screen.findByText('Coffee with Ann');
  return { store, requests, send };
}
const write = (text: string) => userEvent.type(screen.getByTestId('chatInteractionInput'), text);
const press = () => userEvent.press(screen.getByTestId('chatInteractionSubmitBtn'));

beforeEach(() => jest.clearAllMocks());

it('sends the words with the proposal, once, and tells so where the member came from', async () => {
  const { store, send } = await show(0);
  await write('  ');
  await press();
  expect(send).not.toHaveBeenCalled();

  await write('Tomorrow? ');
  await press();
  await press();
  expect(send.mock.calls).toEqual([[expect.objectContaining({ text: 'Tomorrow?', isFromContext: true, interaction })]]);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(store.getState().general)).toContain('messaging:c1');
});

it('keeps what was written for whoever leaves and comes back', async () => {
  await show(0);
  await write('Tomorrow?');
  screen.unmount();
  await show(0);
  expect(screen.getByTestId('chatInteractionInput')).toHaveProp('value', 'Tomorrow?');
  await press();
  screen.unmount();
  await show(0);
  expect(screen.getByTestId('chatInteractionInput')).toHaveProp('value', '');
});

it('sends the same message again after a failure', async () => {
  const { send } = await show(0);
  send.mockRejectedValueOnce(new Error('timeout'));
  await write('Tomorrow?');
  await press();
  expect(goBack).not.toHaveBeenCalled();
  await press();
  const [first, second] = send.mock.calls.map(([message]) => message.id);
  expect(first).toBe(second);
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('sends nothing to who has blocked the member, nor to a blocked one before they are unblocked', async () => {
  const blocked = await show(1);
  await write('Hi');
  await press();
  screen.getByText('This user has disabled the chat option.');
  expect(blocked.send).not.toHaveBeenCalled();

  const { send, requests } = await show(2);
  await write('Hi');
  await press();
  expect(send).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Unblock'));
  await press();
  expect(requests).toContainEqual(['users.chatUnblockUser', { chatParticipantId: 'ann' }]);
  expect(send).toHaveBeenCalledTimes(1);
});
