import type { Locator, Page } from 'playwright-core';

import { hold, part, press, pressPart, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { idOf } from '../dev/backend/world/ids';
import { memberId } from '../dev/backend/world/members';
import { getPicture } from '../dev/backend/world/pictures';

let app: OpenBuild;
let maya: Page;
let elad: Page;
beforeAll(async () => {
  ({ app, page: maya } = await openMembers());
  elad = await openPhoneOf(app, 'elad');
});
afterAll(() => app.close());

const talkWith = (name: string) =>
  app.backend.chat.open(memberId(name), 'messaging', undefined, { members: [name, 'maya'].map(memberId) });

const field = (page: Page) => part(page, 'chatInput');
const message = (page: Page, words: string) => page.getByTestId('chatMessage').filter({ hasText: words });
const getTop = async (place: Locator) => (await place.boundingBox())?.y ?? Infinity;
const row = (page: Page, name: string) => page.getByTestId('conversationItem').filter({ hasText: name });
async function write(page: Page, words: string) {
  await field(page).fill(words);
  await pressPart(page, 'chatSubmitBtn');
}

it('asks a member first whether a stranger may write', async () => {
  await openRoute(elad, 'Chat', { participantId: memberId('maya'), participantName: 'Maya' });
  await elad.getByText('Say hello to Maya Levi.').waitFor();
  await write(elad, 'Hi, is the poster done?');

  await openRoute(maya, 'ChatLobby');
  await tap(maya.getByRole('tab', { name: '3 Requests' }));
  // The conversation is asked for before she decides, and answered after that.
  app.backend.trouble({ path: `/chat/channels/messaging/${talkWith('elad').id}/query`, wayBack: 1500, times: 1 });
  const oldAnswer = maya.waitForResponse(response => response.url().includes('/query?'));
  await tap(maya.getByTestId('conversationItem').getByText('Hi, is the poster done?'));
  await maya.getByText('wants to send you a message').waitFor();
  expect(await field(maya).count()).toBe(0);
  await press(maya, 'Allow');
  await (await oldAnswer).finished();
  await write(maya, 'Nearly!');
  await message(elad, 'Nearly!').waitFor();
});

it('shows who is typing, until the message is there', async () => {
  await field(elad).pressSequentially('Take your time');
  await until(async () => {
    await field(elad).press('!'); // as long as he writes
    return maya.getByTestId('chatTypingIndicator').isVisible();
  });
  await pressPart(elad, 'chatSubmitBtn');
  await message(maya, 'Take your time').waitFor();
  await maya.getByTestId('chatTypingIndicator').waitFor({ state: 'detached' });
});

it('leads to the member whom a message names', async () => {
  await field(elad).pressSequentially('Ask @shir');
  await tap(elad.getByRole('button', { name: 'Shira Golan' }));
  await pressPart(elad, 'chatSubmitBtn');
  await tap(message(maya, 'Ask Shira Golan').getByText('Shira Golan'));
  await until(async () => (await getRoute(maya)).name === 'Profile');
  await goBack(maya);
});

it('sends each photo as soon as it is uploaded', async () => {
  const chooser = maya.waitForEvent('filechooser');
  await pressPart(maya, 'chatGalleryBtn');
  const buffer = await maya.screenshot();
  await (await chooser).setFiles(['a.png', 'b.png'].map(name => ({ name, mimeType: 'image/png', buffer })));
  await elad.getByTestId('chatMessageImage').nth(1).waitFor();
  await maya.getByTestId('sendingImageIndicator').waitFor({ state: 'detached' });
});

it('shows what comes after several photos, but takes nobody away who reads further up', async () => {
  const { cid } = talkWith('elad');
  for (const shape of ['tall', 'wide', 'square'] as const) {
    const { type, url, ratio } = getPicture('party', 0, shape);
    app.backend.chat.send(cid, memberId('elad'), { attachments: [{ type, image_url: url, ratio }] });
  }
  app.backend.chat.send(cid, memberId('elad'), { text: 'That was Friday' });
  const words = message(maya, 'That was Friday');
  await until(async () => (await getTop(words)) < (await getTop(field(maya))));

  await words.hover(); // it has come to rest
  const place = await getTop(words);
  await maya.mouse.wheel(0, -150);
  await until(async () => (await getTop(words)) === place + 150);
  app.backend.chat.send(cid, memberId('elad'), { text: 'See you on Saturday' });
  await message(maya, 'See you on Saturday').waitFor();
  expect(await getTop(words)).toBe(place + 150);
  await maya.mouse.wheel(0, 500);
});

it('catches up with what was written while the line was lost', async () => {
  app.backend.breakChat();
  app.backend.chat.say({ from: memberId('elad'), to: memberId('maya'), text: 'Can you hear me?' });
  await message(maya, 'Can you hear me?').waitFor();
  await write(elad, 'Now?');
  await message(maya, 'Now?').waitFor();
});

it('keeps what could not be sent, and sends it once', async () => {
  app.backend.trouble({ path: `/chat/channels/messaging/${talkWith('elad').id}/message`, status: 500, times: 1 });
  await write(maya, 'I can');
  await maya.getByText('Message not delivered.').waitFor();
  await tap(message(maya, 'I can'));
  await message(elad, 'I can').waitFor();
  await maya.getByText('Message not delivered.').waitFor({ state: 'detached' });
  expect(await message(elad, 'I can').count()).toBe(1);
  expect(await message(maya, 'I can').count()).toBe(1);
});

it('ends a conversation for both sides when one of them blocks it', async () => {
  await tap(elad.getByRole('button', { name: 'More' }).last());
  app.backend.trouble({ path: `/v1/users/${memberId('maya')}/chat/block`, status: 500, times: 1 });
  await press(elad, 'Block messages');
  await press(elad, 'Dismiss');
  await field(elad).waitFor(); // Nothing is blocked, and nothing says so.
  await tap(elad.getByRole('button', { name: 'More' }).last());
  await press(elad, 'Block messages');
  await maya.getByText('This user has disabled the chat option.').waitFor();
  await field(maya).waitFor({ state: 'detached' });
  await press(elad, 'Unblock');
  await write(elad, 'Sorry, wrong button');
  await message(maya, 'Sorry, wrong button').waitFor();
  await field(maya).waitFor();
});

it('reports a business as the page that it is, and offers no block', async () => {
  const pageId = idOf('page', 'shemesh');
  await openRoute(maya, 'Chat', { pageId });
  await message(maya, 'It’s yours from eleven.').waitFor();
  await tap(maya.getByRole('button', { name: 'More' }).last());
  await part(maya, 'actionSheetItemText').waitFor();
  expect(await maya.getByText('Block messages').count()).toBe(0);
  await press(maya, 'Report');
  await part(maya, 'reportDescription').fill('No such café');
  await pressPart(maya, 'sendReportButton');
  const report = await until(() => app.backend.world.reports.at(-1));
  expect(report).toMatchObject({ entityType: 'page', entityId: pageId });
  await press(maya, 'OK');
  await goBack(maya);
});

it('names the sender before the words, in a language that reads from the right too', async () => {
  const writer = app.backend.world.members.get(memberId('elad'));
  if (writer) writer.settings.language = 'he';
  const phone = await openPhoneOf(app, 'elad');
  await openRoute(phone, 'ChatLobby');
  const places = ['אני:', 'Sorry, wrong button'].map(words => row(phone, 'Maya Levi').getByText(words).boundingBox());
  const [sender, words] = await Promise.all(places);
  expect(sender?.x).toBeGreaterThan(words?.x ?? Infinity);
  await phone.context().close();
});

it('opens the conversation of a push at once, over a proposal too, whatever is being sent meanwhile', async () => {
  await openRoute(maya, 'Profile', { entityId: memberId('katya') });
  const request = await hold(maya, '/v1/friendships/invite');
  await pressPart(maya, 'friendshipButton');
  await request.isSent;
  await pressPart(maya, 'coffeeInteractionBtn');
  await part(maya, 'chatInteractionInput').waitFor();
  app.backend.raise('pushOpened', { l: `vardum://Chat?channelId=${talkWith('rotem').cid}` });
  await message(maya, 'Could you do it again in spring?').waitFor();
  request.letGo();
});

it('opens the conversation that a push tells of', async () => {
  app.backend.raise('pushOpened', { l: `vardum://Chat?channelId=${talkWith('yonatan').cid}` });
  await message(maya, 'Should I keep you one?').waitFor();
});

it('keeps for each conversation what is begun there', async () => {
  await field(maya).fill('On my w');
  await openRoute(maya, 'Chat', { channelId: talkWith('noa').cid });
  await message(maya, 'How about coffee').waitFor();
  expect(await field(maya).inputValue()).toBe('');
  await openRoute(maya, 'ChatLobby');
  await tap(row(maya, 'Yonatan Ben-David'));
  await until(async () => (await field(maya).inputValue()) === 'On my w');
  await goBack(maya);
});

it('deletes a conversation that is pushed aside, until the next message', async () => {
  const noam = row(maya, 'נועם שלו');
  await noam.hover({ position: { x: 300, y: 40 } });
  const { y = 0 } = (await noam.boundingBox()) ?? {};
  await maya.mouse.down();
  await maya.mouse.move(100, y + 40, { steps: 10 });
  await maya.mouse.up();
  await tap(maya.getByRole('button', { name: 'Delete, נועם שלו' }));
  const deletion = maya.waitForResponse(response => response.url().includes('/hide?'));
  await press(maya, 'Delete');
  await deletion;
  await noam.waitFor({ state: 'detached' });
  app.backend.chat.say({ from: memberId('noam'), to: memberId('maya'), text: 'עוד משהו' });
  await noam.getByText('עוד משהו').waitFor();
});

it('goes back to the first message of a long conversation, and answers from there', async () => {
  await tap(row(maya, 'Omer Katz'));
  await message(maya, 'Friday table number 20').hover();
  const first = message(maya, 'Friday table number 1:');
  while (!(await first.count())) {
    await maya.mouse.wheel(0, -500);
    await maya.waitForTimeout(50);
  }

  await write(maya, 'I liked the first one best.');
  const answer = message(maya, 'I liked the first one best.');
  await until(async () => (await getTop(answer)) <= (await getTop(field(maya))));
  await goBack(maya);
});

it('puts a conversation back that is blocked and unblocked, and shows the lists without a connection', async () => {
  await tap(row(maya, 'Rotem Avraham'));
  await tap(maya.getByRole('button', { name: 'More' }).last());
  const blocking = maya.waitForResponse(response => response.url().endsWith('/block/'));
  await press(maya, 'Block messages');
  await blocking;
  // The list comes late, when the member already looks at another one.
  app.backend.trouble({ method: 'POST', path: '/chat/channels', delay: 2000, times: 1 });
  const loading = maya.waitForRequest(request => new URL(request.url()).pathname === '/chat/channels');
  await press(maya, 'Unblock');
  const list = await loading;
  await goBack(maya);
  await tap(maya.getByRole('tab', { name: 'Blocked' }));
  await (await list.response())?.finished();

  await row(maya, 'Dor Amar').waitFor();
  await maya.context().setOffline(true);
  await maya.getByText('No internet connection.').waitFor();
  await tap(maya.getByRole('tab', { name: 'Inbox' }));
  await row(maya, 'Rotem Avraham').waitFor();
});
