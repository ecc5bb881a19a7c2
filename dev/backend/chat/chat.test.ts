import type { Event, StreamChat } from 'stream-chat';

import { createChatClient } from './clientForTests';
import { createChatToken } from './token';
import { startBackend, type Backend } from '../server';

let backend: Backend;
let clients: StreamChat[] = [];

beforeEach(async () => {
  backend = await startBackend();
});

afterEach(async () => {
  await Promise.all(clients.map(client => client.disconnectUser()));
  clients = [];
  await backend.close();
});

async function createClient() {
  const standInUrl = `http://localhost:${backend.port}`;
  const client = await createChatClient({ apiKey: 'localbackend', timeout: 5000, logger: () => {}, standInUrl });
  clients.push(client);
  return client;
}

async function connect(id: string) {
  const client = await createClient();
  await client.connectUser({ id }, createChatToken(id));
  return client;
}

const next = (client: StreamChat, type: Event['type']) =>
  new Promise<Event>(resolve => {
    const { unsubscribe } = client.on(type, event => {
      unsubscribe();
      resolve(event);
    });
  });

const inTab = (member: string, tab: string) => ({ type: 'messaging', [`${member}_tab`]: tab });

it('starts a conversation that the other member finds among the requests, unread', async () => {
  const [maya, omar] = [await connect('maya'), await connect('omar')];
  const notified = next(omar, 'notification.message_new');

  const channel = maya.channel('messaging', { members: ['omar', 'maya'] });
  await channel.watch({ presence: true });
  await channel.sendMessage({ text: 'Coffee?' });
  expect(channel.state.messages.map(({ text }) => text)).toEqual(['Coffee?']);

  expect(await notified).toMatchObject({ unread_channels: 1, cid: channel.cid, channel: { omar_tab: 'requests' } });
  const [found] = await omar.queryChannels(
    {
      type: 'messaging',
      $and: [{ members: { $in: ['omar'] } }, { $or: [{ omar_tab: 'requests' }, { omar_tab: { $exists: false } }] }],
    } as object,
    [{ has_unread: -1 }],
    { message_limit: 1, limit: 30, presence: true },
  );
  expect(found?.cid).toBe(channel.cid);
  expect(found?.countUnread()).toBe(1);
  expect(found?.state.members.maya?.user).toMatchObject({ online: true });
  expect(await omar.queryChannels(inTab('omar', 'inbox') as object)).toEqual([]);

  const pair = { type: 'messaging', members: ['maya', 'omar'], distinct: true };
  expect(await maya.queryChannels(pair as object, { last_message_at: -1 })).toHaveLength(1);
});

it('counts unread conversations, not messages, and clears them when read', async () => {
  const maya = await connect('maya');
  const { cid } = backend.chat.getConversation(
    backend.chat.open('omar', 'messaging', undefined, { members: ['omar', 'maya'] }).cid,
  );
  for (const text of ['Hi', 'Are you there?']) {
    const arrived = next(maya, 'notification.message_new');
    backend.chat.say({ from: 'omar', to: 'maya', text });
    expect(await arrived).toMatchObject({ unread_channels: 1 });
  }

  const [channel] = await maya.queryChannels({ cid: { $in: [cid] } });
  const read = next(maya, 'notification.mark_read');
  await channel?.markRead();
  expect(await read).toMatchObject({ unread_channels: 0, cid });
  expect(channel?.state.read.maya?.unread_messages).toBe(0);

  const watched = next(maya, 'message.new');
  backend.chat.say({ from: 'omar', to: 'maya', text: 'Good' });
  expect(await watched).toMatchObject({ unread_channels: 1, user: { id: 'omar' } });
});

it('lets a member hide, block and be written to again', async () => {
  const maya = await connect('maya');
  backend.chat.say({ from: 'omar', to: 'maya', text: 'Hi' });
  const [channel] = await maya.queryChannels(inTab('maya', 'requests') as object);

  const updated = next(maya, 'channel.updated');
  backend.chat.moveToTab('maya', 'omar', 'blocked');
  expect(await updated).toMatchObject({ channel: { maya_tab: 'blocked' } });

  await channel?.hide();
  expect(await maya.queryChannels(inTab('maya', 'blocked') as object)).toEqual([]);
  backend.chat.say({ from: 'omar', to: 'maya', text: 'Hello?' });
  expect(await maya.queryChannels(inTab('maya', 'blocked') as object)).toHaveLength(1);
});

it('tells who is there and who types', async () => {
  const maya = await connect('maya');
  const channel = maya.channel('messaging', { members: ['maya', 'omar'] });
  await channel.watch({ presence: true });

  const came = next(maya, 'user.presence.changed');
  const omar = await connect('omar');
  expect(await came).toMatchObject({ user: { id: 'omar', online: true } });

  const typed = next(maya, 'typing.start');
  const [same] = await omar.queryChannels({ cid: channel.cid });
  await same?.keystroke();
  expect(await typed).toMatchObject({ user: { id: 'omar' } });

  const left = next(maya, 'user.presence.changed');
  await omar.disconnectUser();
  expect(await left).toMatchObject({ user: { id: 'omar', online: false } });
});

it('refuses a token of another time', async () => {
  const client = await createClient();
  await expect(client.connectUser({ id: 'maya' }, createChatToken('maya', -60))).rejects.toThrow('expired');
});
