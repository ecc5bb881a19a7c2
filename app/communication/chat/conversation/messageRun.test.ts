import { unsentMessages } from '@/core/storage/storedItems';
import type { ChatChannel, ChatClient } from '@/platform/hostedChat/types';

import { getMessageRun, type MessageRun } from './messageRun';
import { createChatClient } from '../../../../dev/backend/chat/clientForTests';
import { createChatToken } from '../../../../dev/backend/chat/token';
import { startBackend, type Backend } from '../../../../dev/backend/server';

let backend: Backend;
let client: ChatClient;
let channel: ChatChannel;
let run: MessageRun;
let stopFollowing: () => void;

const cid = () => channel.cid;
const texts = () => run.getState().messages.map(({ text }) => text);
const say = (text: string) => backend.chat.send(cid(), 'omar', { text });
const sayMany = (from: number, to: number) => {
  for (let index = from; index <= to; index += 1) say(String(index));
};
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

const until = (isSo: () => boolean) =>
  new Promise<void>(resolve => {
    const check = () => {
      if (!isSo()) return;
      stop();
      resolve();
    };
    const stop = run.subscribe(check);
    check();
  });

async function open() {
  await channel.watch();
  run = getMessageRun(channel);
  stopFollowing = run.follow();
}

async function connect() {
  client = await createChatClient({
    apiKey: 'localbackend',
    timeout: 5000,
    logger: () => {},
    standInUrl: `http://localhost:${backend.port}`,
  });
  await client.connectUser({ id: 'maya' }, createChatToken('maya'));
  channel = client.channel('messaging', { members: ['omar', 'maya'] });
  await channel.watch();
}

beforeEach(async () => {
  backend = await startBackend();
  await connect();
});
afterEach(async () => {
  stopFollowing();
  await client.disconnectUser();
  await backend.close();
});

it('begins at the newest messages and loads the others as they are wanted, without a gap', async () => {
  sayMany(1, 100);
  await open();
  const first = texts().length;
  expect(texts()).toEqual(numbers(101 - first, 100));

  await Promise.all([run.loadOlder(), run.loadOlder()]);
  expect(texts()).toEqual(numbers(51 - first, 100));
  await run.loadOlder();
  await run.loadOlder();
  expect(texts()).toEqual(numbers(1, 100));
  expect(run.getState().hasOlder).toBe(false);
});

it.each([
  ['what was missed, in its place', 20, numbers(1, 30)],
  ['the newest alone, where too much was missed to leave no gap', 100, numbers(61, 110)],
])('shows after a lost line %s', async (_what, missed, expected) => {
  sayMany(1, 10);
  await open();
  await channel.stopWatching();
  sayMany(11, 10 + missed);
  await run.catchUp();
  expect(texts()).toEqual(expected);

  say('live');
  await until(() => texts().includes('live'));
});

it('sends messages in the order in which they were written, and never shows another, however slow the line is', async () => {
  await open();
  const written = ['Are you there?', 'At the corner'];
  const orders = new Set<string>();
  run.subscribe(() => orders.add(texts().join()));
  backend.trouble({ path: '/chat/channels', delay: 300, times: 1 });
  await Promise.all(written.map(text => run.send({ text })));
  expect([...orders]).toEqual([written[0], written.join()]);
});

it('keeps a message that fails, also for the next visit, and sends it again under the same id', async () => {
  await open();
  backend.trouble({ path: '/chat/channels', status: 500, times: 1 });
  await run.send({ text: 'Coffee?' });
  const [failed] = run.getState().messages;
  expect(failed).toMatchObject({ text: 'Coffee?', status: 'failed' });

  stopFollowing();
  await open();
  expect(run.getState().messages).toEqual([failed]);
  await run.retry(failed!);
  expect(run.getState().messages).toMatchObject([{ id: failed?.id, text: 'Coffee?' }]);
  expect(run.getState().messages[0]?.status).toBeUndefined();
  expect(backend.chat.getConversation(cid()).messages).toHaveLength(1);
});

it('still has it after a restart, until it has arrived or is removed', async () => {
  await open();
  backend.trouble({ path: '/chat/channels', status: 500, times: 2 });
  await run.send({ text: 'Coffee?' });
  await run.send({ text: 'Or tea?' });
  const restart = async () => {
    stopFollowing();
    await client.disconnectUser();
    await connect();
    await open();
  };

  await restart();
  await until(() => texts().length === 2);
  const [coffee, tea] = run.getState().messages;
  expect([coffee, tea]).toMatchObject([
    { text: 'Coffee?', status: 'failed', user: { id: 'maya' } },
    { text: 'Or tea?', status: 'failed' },
  ]);
  await run.retry(coffee!);
  run.drop(tea!);

  await restart();
  expect(await unsentMessages.get()).toEqual({});
  expect(texts()).toEqual(['Coffee?']);
});

it('takes a message for sent whose answer alone was lost', async () => {
  stopFollowing = () => {};
  run = getMessageRun(channel);
  const send = channel.sendMessage.bind(channel);
  jest.spyOn(channel, 'sendMessage').mockImplementationOnce(async (...message) => {
    await send(...message);
    throw new Error('timeout');
  });
  await run.send({ text: 'Coffee?' });
  const [failed] = run.getState().messages;
  expect(failed?.status).toBe('failed');
  await run.retry(failed!);
  expect(run.getState().messages).toMatchObject([{ text: 'Coffee?', status: undefined }]);
  expect(backend.chat.getConversation(cid()).messages).toHaveLength(1);
});
