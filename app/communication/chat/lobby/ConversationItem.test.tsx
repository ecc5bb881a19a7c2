import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { chatService } from '@/shell/session/chat/chatService';
import { tellNewMessageListener } from '@/shell/session/chat/newMessageListeners';
import { makeStore } from '@/store/makeStore';

import { createChannel } from '../channelForTests';
import { readViewsAgain } from './channelView';
import { ConversationItem } from './ConversationItem';
import { withStore } from '../../../../test/withStore';

type SwipeProps = { children: ReactNode; renderRightActions: (...shared: object[]) => ReactNode };

// The swipe itself runs on the phone; both sides of the row are there.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ children, renderRightActions }: SwipeProps) => (
    <>
      {children}
      {renderRightActions({}, {}, { close: () => {} })}
    </>
  ),
}));

const ann = { id: 'ann', name: 'Ann', online: true };
const me = { id: 'me', name: 'Me' };

const store = makeStore();
store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
store.dispatch({ type: 'INBOX/UPDATE_CHAT_STATUS', payload: { data: { ann: 0 } } });

const onMount = jest.fn();
const open = jest.fn();

async function show(content: Omit<Parameters<typeof createChannel>[0], 'users'> & { users?: object[] }, tab = 'inbox') {
  const channel = await createChannel({ users: [me, ann], ...content } as Parameters<typeof createChannel>[0]);
  render(
    <ConversationItem channel={channel} setActiveChannel={open} onMount={onMount} tab={tab as 'inbox'} />,
    withStore(store),
  );
  return channel;
}

const readTexts = () =>
  screen.UNSAFE_root.findAll(
    node => typeof node.type === 'string' && node.children.every(child => typeof child === 'string'),
  )
    .map(({ children }) => children.join(''))
    .filter(Boolean);

describe('shows of the newest message that the member has not removed', () => {
  it.each([
    [
      'its words',
      [
        { text: 'Old', user: ann },
        { text: 'New', user: ann },
      ],
      ['New'],
    ],
    ['who has written an own one', [{ text: 'Mine', user: me }], ['You: ', 'Mine']],
    ['a photo by its name', [{ user: ann, attachments: [{ type: 'image', image_url: 'a.jpg' }] }], ['Image']],
    ['a list without its marks', [{ user: ann, html: '<ul><li>Tea</li></ul>' }], ['Tea']],
    [
      'the one before a removed one',
      [
        { text: 'Old', user: ann },
        { text: 'New', user: ann, hideForUsers: ['me'] },
      ],
      ['Old'],
    ],
  ])('%s', async (_what, messages, expected) => {
    await show({ messages });
    expect(screen.getByTestId('conversationParticipantName')).toHaveTextContent('Ann');
    expect(readTexts()).toEqual(expect.arrayContaining(expected));
  });
});

it.each([
  ['nobody has written', { messages: [] }],
  ['all is removed', { messages: [{ text: 'New', hideForUsers: ['me'] }] }],
  ['the other one is locked', { users: [me, { ...ann, locked: true }], messages: [{ text: 'New' }] }],
])('is not there where %s', async (_why, content) => {
  await show(content);
  expect(screen.queryByTestId('conversationItem')).toBeNull();
});

it('follows the conversation, and tells whom it is with', async () => {
  const channel = await show({ messages: [{ text: 'Hi', user: ann }] });
  expect(onMount).toHaveBeenLastCalledWith('ann');
  const message = {
    id: 'n',
    type: 'regular' as const,
    text: 'Are you there?',
    user: ann,
    created_at: '2026-06-01T00:00:00Z',
  };
  act(() => channel.getClient().dispatchEvent({ type: 'message.new', cid: channel.cid, user: ann, message }));
  screen.getByText('Are you there?');
  await userEvent.press(screen.getByTestId('conversationItem'));
  expect(open).toHaveBeenCalledWith(channel);

  // After an absence the service answers with what has been missed, and no event tells of it.
  channel.state.addMessageSorted({ ...message, id: 'o', text: 'Hello?', created_at: '2026-06-02T00:00:00Z' });
  act(readViewsAgain);
  screen.getByText('Hello?');
});

it('stays away once it is deleted, until the other one writes', async () => {
  jest.spyOn(chatService, 'hideConversation').mockResolvedValue(undefined);
  const channel = await createChannel({ users: [me, ann], messages: [{ text: 'Hi', user: ann }] });
  const row = <ConversationItem channel={channel} setActiveChannel={open} onMount={onMount} tab="inbox" />;
  const { getByTestId, queryByTestId } = render(row, withStore(store));
  await userEvent.press(getByTestId('deleteConversationBtn'));
  const sheet = store.getState().general.actionSheet;
  expect(typeof sheet === 'object' && sheet?.header?.text).toBe('This chat will be deleted for you.');
  act(() => void (typeof sheet === 'object' && sheet?.options[0]?.action?.()));
  expect(chatService.hideConversation).toHaveBeenCalledWith({ channelId: channel.cid });
  expect(queryByTestId('conversationItem')).toBeNull();

  // The same conversation leaves the list of another tab's lobby.
  render(row, withStore(store)).unmount();
  act(() => tellNewMessageListener({ type: 'message.new', cid: channel.cid }));
  getByTestId('conversationItem');
});
