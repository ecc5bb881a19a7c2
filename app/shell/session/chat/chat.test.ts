import { setTimeout as sleep } from 'node:timers/promises';

import { isMatch } from '@/core/collections';
import * as values from '@/core/values';
import { updateTabsUnreadChats } from '@/store/actions/inboxActions';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';
import { redact } from '@/telemetry/log/redact';

import type { Backend } from '../../../../dev/backend/server';
import { startForTests } from '../../../../dev/backend/startForTests';
import { memberId } from '../../../../dev/backend/world/members';
import { resetStore } from '../resetStore';
import { chatService } from './chatService';

jest.mock('@/platform/hostedChat/hostedChat', () => jest.requireActual('../../../../dev/backend/chat/clientForTests'));
jest.spyOn(values, 'delayInMilliseconds').mockResolvedValue(undefined);
const report = jest.spyOn(Logger, 'error').mockReturnValue(undefined);

let backend: Backend;
let store: AppStore;

/** Each test has a member of its own, who has not chatted before. */
async function connectAs(name: string) {
  const id = memberId(name);
  backend.world.sessions.set(`session-${id}`, id);
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id, token: `session-${id}` } });
  await chatService.init(id);
}

const say = (from: string, to: string) => backend.chat.say({ from: memberId(from), to: memberId(to), text: 'Hi' });

/** The chat answers and reports when it likes; a lost connection comes back after up to two and a half seconds. */
async function untilInbox(expected: object) {
  for (let attempt = 0; attempt < 400 && !isMatch(store.getState().inbox, expected); attempt += 1) await sleep(10);
  expect(store.getState().inbox).toMatchObject(expected);
}

beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());

beforeEach(() => {
  store = makeStore();
  publishStore(store);
  report.mockClear();
});
afterEach(async () => {
  store.dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
  await chatService.resetUser();
  expect(report).not.toHaveBeenCalled();
});

it('counts conversations with unread messages, each in its tab', async () => {
  say('yonatan', 'yael');
  await connectAs('yael');
  await untilInbox({ unreadChats: 1, unreadTabsChats: { inbox: 0, requests: 1 } });

  say('yonatan', 'yael');
  say('rotem', 'yael');
  await untilInbox({ unreadChats: 2, unreadTabsChats: { requests: 2 } });

  const channel = await chatService.getChannelOrCreate({ participantId: memberId('rotem') });
  await channel?.markRead();
  await untilInbox({ unreadChats: 1, unreadTabsChats: { requests: 1 } });

  // The conversation is being watched now, so that the news of it come another way.
  say('rotem', 'yael');
  await untilInbox({ unreadChats: 2, unreadTabsChats: { requests: 2 } });
});

it('changes nothing else for a conversation with a member of whatever id', async () => {
  await connectAs('noam');
  await chatService.getChannelOrCreate({ participantId: '__proto__' });
  expect(Object.keys(Object.prototype)).toEqual([]);
});

it('leaves a tab alone that has more than it counts, until the next recount', async () => {
  say('yonatan', 'gal');
  await connectAs('gal');
  await untilInbox({ unreadTabsChats: { requests: 1 } });
  store.dispatch(updateTabsUnreadChats({ requests: '50+' }));
  say('rotem', 'gal');
  await untilInbox({ unreadChats: 2, unreadTabsChats: { requests: '50+' } });

  backend.breakChat();
  await untilInbox({ unreadTabsChats: { requests: 2 } });
});

it.each([
  ['hadas', 26, 26],
  ['dana', 50, '50+'],
])('counts for %s %d conversations as %s', async (name, count, shown) => {
  for (let writer = 0; writer < count; writer += 1) say(`writer ${writer}`, name);
  await connectAs(name);
  await untilInbox({ unreadTabsChats: { requests: shown } });
});

it('ends the line while the app is away, and catches up on its return', async () => {
  await connectAs('hanan');
  await chatService.pause();
  expect(store.getState().inbox.client?.wsConnection?.isHealthy).toBe(false);
  say('rotem', 'hanan');
  await chatService.resume();
  await untilInbox({ unreadTabsChats: { requests: 1 } });
  say('yonatan', 'hanan');
  await untilInbox({ unreadTabsChats: { requests: 2 } });
});

/** The client waits the longer before it tries again, the more often it has failed. */
async function loseLine(consecutiveFailures: number) {
  const line = store.getState().inbox.client?.wsConnection;
  Object.assign(line ?? {}, { consecutiveFailures });
  backend.breakChat();
  while (line?.isHealthy) await sleep(10);
}

it('is back with the network, however often it has tried before', async () => {
  await connectAs('michal');
  await loseLine(3);
  chatService.noteNetwork(true);
  say('rotem', 'michal');
  await untilInbox({ unreadTabsChats: { requests: 1 } });
});

it('connects who has started the app without a network as soon as there is one', async () => {
  backend.trouble({ path: '/v1/flow/getChatToken', drop: true, times: 1 });
  await connectAs('lior');
  expect(store.getState().inbox.client).toBeFalsy();
  report.mockClear();
  say('rotem', 'lior');
  chatService.noteNetwork(true);
  await untilInbox({ unreadTabsChats: { requests: 1 } });
});

it.each([
  ['left the app', 'shira', () => chatService.pause()],
  ['looked away', 'noa', async () => {}],
])('has one line after an outage in which the member has %s', async (_how, name, leave) => {
  await connectAs(name);
  const heard = jest.fn();
  const { unsubscribe } = store.getState().inbox.client!.on('notification.message_new', heard);
  await loseLine(-1);
  await leave();
  await chatService.resume();
  await sleep(700); // by now the client would have tried again by itself
  say('rotem', name);
  await untilInbox({ unreadTabsChats: { requests: 1 } });
  expect(heard).toHaveBeenCalledTimes(1);
  unsubscribe();
});

it('keeps its counts through a reset of the store', async () => {
  say('rotem', 'elad');
  await connectAs('elad');
  const expected = { client: { userID: memberId('elad') }, unreadChats: 1, unreadTabsChats: { requests: 1 } };
  await untilInbox(expected);
  store.dispatch(resetStore());
  expect(store.getState().inbox).toMatchObject(expected);
});

it('marks all of a tab as read', async () => {
  say('rotem', 'shira');
  say('yonatan', 'shira');
  await connectAs('shira');
  await untilInbox({ unreadTabsChats: { requests: 2 } });
  await chatService.markTabAsRead({ tab: 'requests' });
  await untilInbox({ unreadChats: 0, unreadTabsChats: { requests: 0 } });
});

it('hears for the next member only', async () => {
  await connectAs('itai');
  await connectAs('tamar');
  await untilInbox({ client: { userID: memberId('tamar') } });
  say('rotem', 'itai');
  say('yonatan', 'tamar');
  await untilInbox({ unreadChats: 1, unreadTabsChats: { requests: 1 } });
});

it('opens the one conversation of two members, and the one with a page for all its owners', async () => {
  const [noor, omer, rotem] = [memberId('noor'), memberId('omer'), memberId('rotem')];
  await connectAs('noor');
  const direct = await chatService.getChannelOrCreate({ participantId: rotem });
  expect(direct?.id).toBe((await chatService.getChannelOrCreate({ participantId: rotem }))?.id);
  expect(direct && chatService.getParticipant({ channel: direct, ownUserId: noor })?.id).toBe(rotem);

  const channel = await chatService.getPageChannelOrCreate({ participantId: noor, pageId: 'p1', ownersIds: [omer] });
  expect(channel.data).toMatchObject({ [`${noor}_tab`]: 'inbox', p1_tab: 'pages', [`${omer}_tab`]: 'pages' });
  expect(chatService.isPageChannel({ channel })).toBe(true);
  expect(chatService.getParticipantId({ channel, ownUserId: noor })).toBe('p1');
  expect(chatService.getParticipantId({ channel, ownUserId: omer })).toBe(noor);

  await chatService.hideConversation({ channelId: channel.cid });
  const client = store.getState().inbox.client;
  expect(await client?.queryChannels(chatService.getFiltersByTab({ tab: 'inbox', filterByMember: 'p1' }))).toEqual([]);
});

it.each([
  ['is refused', { status: 500 }],
  ['finds no line', { drop: true }],
])('tells the log of a message that %s, but not what it says', async (_how, trouble) => {
  await connectAs('noor');
  const channel = await chatService.getChannelOrCreate({ participantId: memberId('rotem') });
  backend.trouble({ path: '/chat', method: 'POST', ...trouble });
  const failure: unknown = await channel?.sendMessage({ text: 'my secret' }).catch((err: unknown) => err);
  backend.calm();
  const told = JSON.stringify(redact([report.mock.calls, failure]));
  report.mockClear();
  expect(failure).toBeInstanceOf(Error);
  expect(told).toContain('/message');
  expect(told).not.toContain('secret');
});
