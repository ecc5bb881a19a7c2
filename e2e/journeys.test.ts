import type { Page } from 'playwright-core';

import { part, press, pressPart, tap, until } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { openPhoneOf } from './openMembers';
import { fillSignUp, joinVardum, tellCountries } from './wizard';

let app: OpenBuild;
beforeAll(async () => {
  app = await openBuild('dist/members');
});
afterEach(() => expect(app.problems.splice(0)).toEqual([]));
afterAll(() => app.close());

// The whole way is walked with presses, from screen to screen.

const openTab = (phone: Page, name: string) => tap(phone.getByRole('tab', { name }).last());
const seeWords = (phone: Page, words: string) => phone.getByText(words).last().waitFor();

async function openGroup(phone: Page, name: string) {
  await openTab(phone, 'Home');
  await pressPart(phone, 'appMenuBtn');
  await pressPart(phone, 'viewGroupsBtn');
  await press(phone, name);
}

async function writeMessage(phone: Page, words: string) {
  await phone.getByTestId('chatInput').fill(words);
  await pressPart(phone, 'chatSubmitBtn');
}

it('leads through the first day of a newcomer', async () => {
  const dana = await openPhoneOf(app, 'nobody');
  await tellCountries(dana, 'Germany', 'Israel');
  await joinVardum(dana);
  await fillSignUp(dana, 'new.dana@example.com');
  await pressPart(dana, 'signupSubmitBtn');
  await tap(dana.getByRole('radio', { name: 'Female' }));
  await press(dana, 'Next');
  await pressPart(dana, 'signupSearchCityButton');
  await dana.getByRole('textbox').last().fill('ber');
  await tap(dana.getByRole('button', { name: 'Berlin' }).first());
  await press(dana, 'Next');
  await tap(dana.getByRole('button', { name: "Let's go!" }));
  await pressPart(dana, 'newUserWelcome');

  await openGroup(dana, 'Canal Runners');
  await press(dana, 'Join Group');
  await pressPart(dana, 'groupPostBtn');
  await pressPart(dana, 'tipRequestPostType');
  await pressPart(dana, 'tipRequestTopic');
  await press(dana, 'Lifestyle');
  await dana.getByTestId('postTextArea').fill('Which shoes for gravel?');
  await pressPart(dana, 'postEditorSubmitCommand');
  await seeWords(dana, 'Which shoes for gravel?');

  const itai = await openPhoneOf(app, 'itai');
  await openGroup(itai, 'Canal Runners');
  const question = itai.getByTestId('feedItemView').filter({ hasText: 'Which shoes for gravel?', visible: true });
  await tap(question.getByTestId('commentButton'));
  await itai.getByTestId('commentInput').fill('Anything with grip.');
  await pressPart(itai, 'sendCommentBtn');
  await until(() => [...app.backend.world.comments.values()].some(({ text }) => text === 'Anything with grip.'));

  await openTab(dana, 'Activity');
  await tap(dana.getByTestId('notificationItem').getByText('Itai Mizrahi').first());
  await seeWords(dana, 'Anything with grip.');
  await press(dana, 'Itai Mizrahi');
  await pressPart(dana, 'generalInteractionBtn');
  await writeMessage(dana, 'Thank you! See you on Tuesday?');

  await pressPart(itai, 'BackBtn');
  await openTab(itai, 'Home');
  await pressPart(itai, 'chatTabBtn');
  await tap(itai.getByRole('tab', { name: '1 Requests' }));
  await press(itai, 'Thank you! See you on Tuesday?');
  await press(itai, 'Allow');
  await writeMessage(itai, 'At seven.');
  await seeWords(dana, 'At seven.');
});

it('leads a group’s manager through an evening', async () => {
  const [maya, lior] = await Promise.all(['maya', 'lior'].map(name => openPhoneOf(app, name)));
  if (!maya || !lior) return;
  const group = 'Ice swimmers of the Schlachtensee';
  await openGroup(maya, group);
  await pressPart(maya, 'pendingApprovalsBar');
  await pressPart(maya, 'approveMemberBtn');
  await press(maya, 'Group Announcement');
  await maya.getByTestId('titledPostTitle').fill('Another place');
  await maya.getByTestId('postTextArea').fill('We meet at the big tree.');
  await pressPart(maya, 'postEditorSubmitCommand');
  await seeWords(maya, 'We meet at the big tree.');

  await openTab(maya, 'Home');
  await pressPart(maya, 'appMenuBtn');
  await pressPart(maya, 'appMenuEventsRow');
  await pressPart(maya, 'createEvent');
  await maya.getByTestId('eventName').fill('A swim for the new year');
  await pressPart(maya, 'dateTimeText');
  await pressPart(maya, 'eventDateAndTimeSaveButton');
  await press(maya, 'Select Categories');
  await press(maya, 'Health');
  await pressPart(maya, 'createEventButton');
  await pressPart(maya, 'inviteGuestsBtn');
  await tap(maya.getByRole('checkbox', { name: 'Noa' }));
  await pressPart(maya, 'selectUsersSubmitCommand');
  await seeWords(maya, '1 Invited');

  await openGroup(lior, group);
  await seeWords(lior, 'We meet at the big tree.');
  const noa = await openPhoneOf(app, 'noa');
  await openTab(noa, 'Activity');
  await press(noa, 'A swim for the new year');
  await press(noa, 'Going');
  await seeWords(noa, '2 Going');
});

it('leads a page’s owner through a week', async () => {
  const maya = await openPhoneOf(app, 'maya');
  await pressPart(maya, 'appMenuBtn');
  await press(maya, 'Pages');
  await tap(maya.getByText('Studio Levi').first());
  await pressPart(maya, 'createPageDeal');
  await press(maya, 'In-Store Only');
  const goOn = () => pressPart(maya, 'postEditorSubmitCommand');
  await goOn();
  await pressPart(maya, 'dealOffer');
  await press(maya, 'Free!');
  await press(maya, 'Save');
  await maya.getByTestId('deal-title').fill('First drawing class');
  await pressPart(maya, 'richTextShowAndEditWrapper');
  const text = maya.getByTestId('richTextEditorWebView').frameLocator('iframe').locator('#editor > :focus');
  await text.fill('Two hours with charcoal, for whoever has never drawn before.');
  await pressPart(maya, 'richTextEditorSubmit');
  await seeWords(maya, 'Two hours with charcoal, for whoever has never drawn before.');
  await goOn();
  await pressPart(maya, 'dealDuration');
  await press(maya, '1 Month');
  await goOn();
  await seeWords(maya, 'Great! your deal was published');

  const gal = await openPhoneOf(app, 'gal');
  await openTab(gal, 'Deals');
  await press(gal, 'Got it!');
  await press(gal, 'First drawing class');
  await tap(gal.getByText(/^Studio Levi/).last());
  await pressPart(gal, 'pageAction_rate');
  await tap(part(gal, 'rateExperience').getByLabel('5', { exact: true }));
  await gal.getByTestId('reviewText').fill('Black hands, happy faces.');
  await pressPart(gal, 'publishReview');
  await press(gal, 'Done');
  await pressPart(gal, 'pageAction_message');
  await writeMessage(gal, 'Is there a class on Sunday?');

  await pressPart(maya, 'postBackBtn');
  await pressPart(maya, 'pageBackBtn');
  await openTab(maya, 'Activity');
  await press(maya, 'Black hands, happy faces.');
  await pressPart(maya, 'BackBtn');
  await openTab(maya, 'Home');
  await pressPart(maya, 'BackBtn');
  await pressPart(maya, 'chatTabBtn');
  await press(maya, 'Pages');
  await press(maya, 'Is there a class on Sunday?');
  await writeMessage(maya, 'At eleven!');
  await seeWords(gal, 'At eleven!');
});
