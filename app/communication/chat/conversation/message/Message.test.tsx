import { act, render, screen, userEvent } from '@testing-library/react-native';

import { dialogs } from '@/platform/dialogs/dialogs';
import { chatService } from '@/shell/session/chat/chatService';
import { makeStore } from '@/store/makeStore';

import { createChannel } from '../../channelForTests';
import type { ShownMessage } from '../messageRun';
import { Message } from './Message';
import { withStore } from '../../../../../test/withStore';

const [me, ann, bob] = [{ id: 'me' }, { id: 'ann' }, { id: 'bob', name: 'Bob' }];
const studio = { id: 'p1', name: 'Studio', identityType: 'page' };

const store = makeStore();
store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'me' } });

const retry = jest.fn();
const written = { id: 'm1', text: 'Hi', user: ann, created_at: new Date(2026, 4, 1, 9) };

type Conversation = Omit<Parameters<typeof createChannel>[0], 'users'> & { users?: object[] };

async function show(message: Partial<ShownMessage>, conversation: Conversation = {}) {
  const channel = await createChannel({ users: [me, ann], ...conversation } as Parameters<typeof createChannel>[0]);
  render(
    <Message
      message={{ ...written, ...message } as ShownMessage}
      channel={channel}
      groupStyles={['single']}
      isMyMessage={({ user }) => user?.id === 'me'}
      handleRetry={retry}
    />,
    withStore(store),
  );
}
const press = () => userEvent.press(screen.getByTestId('chatMessage'));

it('draws markup of others without anything but its words and links', async () => {
  await show({
    html: '<p onclick="x">Look: <img src="https://spy.example/1.png"><a class="unsplashLink" href=https://a.example>here</a></p>',
  });
  expect(screen.getByTestId('chatMessageText')).toHaveTextContent('Look: here');
  expect(screen.UNSAFE_root.findAll(({ props }) => props.source?.uri?.includes('spy'))).toEqual([]);
});

it('draws nothing but emoji large', async () => {
  await show({ text: '😀' });
  expect(screen.getByTestId('chatMessageText')).toHaveStyle({ fontSize: 50 });
});

it('tells the time when it is pressed, and sends a failed one again instead', async () => {
  await show({});
  await press();
  screen.getByText('May 01, 9:00 AM');

  await show({ user: me, status: 'failed' });
  screen.getByText('Message not delivered.');
  await press();
  expect(retry).toHaveBeenCalledWith(expect.objectContaining({ id: 'm1' }));
});

describe('in a conversation with a page', () => {
  const withPage = (opener: string) => ({
    id: `page-p1-${opener}`,
    data: { vardumChannelType: 'page' },
    users: [me, ann, bob, studio],
  });

  it('is the page’s own to each of its owners, who have names among themselves', async () => {
    await show({ user: bob }, withPage('ann'));
    expect(screen.queryByLabelText('Studio')).toBeNull();
    await press();
    screen.getByText('Bob');
  });

  it('comes from the page for who has written to it', async () => {
    await show({ user: bob }, withPage('me'));
    screen.getByLabelText('Studio');
    await press();
    expect(screen.queryByText('Bob')).toBeNull();
  });
});

it('is removed for the member alone, after a question', async () => {
  const hide = jest.spyOn(chatService, 'hideMessage').mockResolvedValue(undefined);
  await show({ hideForUsers: ['me'] });
  expect(screen.queryByTestId('chatMessage')).toBeNull();

  const choose = (id: string) => {
    const sheet = store.getState().general.actionSheet;
    const option = typeof sheet === 'object' ? sheet?.options.find(each => each.id === id) : undefined;
    act(() => void option?.action?.());
  };
  await show({ attachments: [{ type: 'image', image_url: 'a.jpg', ratio: 1 }], text: '' });
  await userEvent.longPress(screen.getByTestId('chatMessage'));
  expect(store.getState().general.actionSheet).toMatchObject({ options: [{ id: 'hide' }] });
  choose('hide');
  expect(hide).not.toHaveBeenCalled();
  choose('confirm');
  expect(hide).toHaveBeenCalledWith({ messageId: 'm1' });
  expect(screen.queryByTestId('chatMessage')).toBeNull();

  // One that the server keeps is there again, and the member is told.
  const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
  hide.mockRejectedValue(new Error('500'));
  await show({ text: 'Still here' });
  await userEvent.longPress(screen.getByTestId('chatMessage'));
  choose('hide');
  choose('confirm');
  expect(screen.queryByTestId('chatMessage')).toBeNull();
  await screen.findByTestId('chatMessage');
  expect(alert).toHaveBeenCalledTimes(1);
});
