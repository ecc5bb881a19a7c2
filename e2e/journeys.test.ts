import type { Page } from 'playwright-core';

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

const press = (phone: Page, words: string) => phone.getByText(words, { exact: true }).last().click();
const pressOn = (phone: Page, id: string) => phone.getByTestId(id).filter({ visible: true }).first().click();
const openTab = (phone: Page, name: string) => phone.getByRole('tab', { name }).last().click();
const seeWords = (phone: Page, words: string) => phone.getByText(words).last().waitFor();

async function openGroup(phone: Page, name: string) {
  await openTab(phone, 'Home');
  await pressOn(phone, 'appMenuBtn');
  await phone.getByTestId('viewGroupsBtn').click();
  await press(phone, name);
}

async function writeMessage(phone: Page, words: string) {
  await phone.getByTestId('chatInput').fill(words);
  await phone.getByTestId('chatSubmitBtn').click();
}

it('leads through the first day of a newcomer', async () => {
  const dana = await openPhoneOf(app, 'nobody');
  await tellCountries(dana, 'Germany', 'Israel');
  await joinVardum(dana);
  await fillSignUp(dana, 'new.dana@example.com');
  await dana.getByTestId('signupSubmitBtn').click();
  await dana.getByRole('radio', { name: 'Female' }).click();
  await dana.getByRole('button', { name: 'Next' }).click();
  await dana.getByTestId('signupSearchCityButton').click();
  await dana.getByRole('textbox').last().fill('ber');
  await dana.getByRole('button', { name: 'Berlin' }).first().click();
  await dana.getByRole('button', { name: 'Next' }).click();
  await dana.getByRole('button', { name: "Let's go!" }).click();
  await pressOn(dana, 'newUserWelcome');

  await openGroup(dana, 'Canal Runners');
  await press(dana, 'Join Group');
  await pressOn(dana, 'groupPostBtn');
  await dana.getByTestId('tipRequestPostType').click();
  await dana.getByTestId('tipRequestTopic').click();
  await press(dana, 'Lifestyle');
  await dana.getByTestId('postTextArea').fill('Which shoes for gravel?');
  await dana.getByTestId('postEditorSubmitCommand').click();
  await seeWords(dana, 'Which shoes for gravel?');

  const itai = await openPhoneOf(app, 'itai');
  await openGroup(itai, 'Canal Runners');
  await seeWords(itai, 'Which shoes for gravel?');
  await pressOn(itai, 'commentButton');
  await itai.getByTestId('commentInput').fill('Anything with grip.');
  await itai.getByTestId('sendCommentBtn').click();
  await seeWords(itai, 'Anything with grip.');

  await openTab(dana, 'Activity');
  await dana.getByTestId('notificationItem').getByText('Itai Mizrahi').first().click();
  await seeWords(dana, 'Anything with grip.');
  await press(dana, 'Itai Mizrahi');
  await pressOn(dana, 'generalInteractionBtn');
  await writeMessage(dana, 'Thank you! See you on Tuesday?');

  await pressOn(itai, 'BackBtn');
  await openTab(itai, 'Home');
  await pressOn(itai, 'chatTabBtn');
  await itai.getByRole('tab', { name: '1 Requests' }).click();
  await press(itai, 'Thank you! See you on Tuesday?');
  await itai.getByRole('button', { name: 'Allow' }).click();
  await writeMessage(itai, 'At seven.');
  await seeWords(dana, 'At seven.');
});

it('leads a group’s manager through an evening', async () => {
  const [maya, lior] = await Promise.all(['maya', 'lior'].map(name => openPhoneOf(app, name)));
  if (!maya || !lior) return;
  const group = 'Ice swimmers of the Schlachtensee';
  await openGroup(maya, group);
  await pressOn(maya, 'pendingApprovalsBar');
  await maya.getByTestId('approveMemberBtn').last().click();
  await press(maya, 'Group Announcement');
  await maya.getByTestId('titledPostTitle').fill('Another place');
  await maya.getByTestId('postTextArea').fill('We meet at the big tree.');
  await maya.getByTestId('postEditorSubmitCommand').click();
  await seeWords(maya, 'We meet at the big tree.');

  await openTab(maya, 'Home');
  await pressOn(maya, 'appMenuBtn');
  await maya.getByTestId('appMenuEventsRow').click();
  await pressOn(maya, 'createEvent');
  await maya.getByTestId('eventName').fill('A swim for the new year');
  await maya.getByTestId('dateTimeText').click();
  await maya.getByTestId('eventDateAndTimeSaveButton').click();
  await press(maya, 'Select Categories');
  await press(maya, 'Health');
  await maya.getByTestId('createEventButton').click();
  await pressOn(maya, 'inviteGuestsBtn');
  await maya.getByRole('checkbox', { name: 'Noa' }).click();
  await pressOn(maya, 'selectUsersSubmitCommand');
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
  await pressOn(maya, 'appMenuBtn');
  await press(maya, 'Pages');
  await maya.getByText('Studio Levi').first().click();
  await pressOn(maya, 'createPageDeal');
  await press(maya, 'In-Store Only');
  const goOn = () => maya.getByTestId('postEditorSubmitCommand').last().click();
  await goOn();
  await maya.getByTestId('dealOffer').click();
  await press(maya, 'Free!');
  await press(maya, 'Save');
  await maya.getByTestId('deal-title').fill('First drawing class');
  await pressOn(maya, 'richTextShowAndEditWrapper');
  const text = maya.getByTestId('richTextEditorWebView').frameLocator('iframe').locator('#editor > :focus');
  await text.fill('Two hours with charcoal, for whoever has never drawn before.');
  await maya.getByTestId('richTextEditorSubmit').click();
  await seeWords(maya, 'Two hours with charcoal, for whoever has never drawn before.');
  await goOn();
  await maya.getByTestId('dealDuration').click();
  await press(maya, '1 Month');
  await goOn();
  await seeWords(maya, 'Great! your deal was published');

  const gal = await openPhoneOf(app, 'gal');
  await openTab(gal, 'Deals');
  await press(gal, 'Got it!');
  await press(gal, 'First drawing class');
  await gal
    .getByText(/^Studio Levi/)
    .last()
    .click();
  await pressOn(gal, 'pageAction_rate');
  await gal.getByTestId('rateExperience').last().getByLabel('5', { exact: true }).click();
  await gal.getByTestId('reviewText').fill('Black hands, happy faces.');
  await gal.getByTestId('publishReview').click();
  await press(gal, 'Done');
  await pressOn(gal, 'pageAction_message');
  await writeMessage(gal, 'Is there a class on Sunday?');

  await pressOn(maya, 'postBackBtn');
  await pressOn(maya, 'pageBackBtn');
  await openTab(maya, 'Activity');
  await press(maya, 'Black hands, happy faces.');
  await pressOn(maya, 'BackBtn');
  await openTab(maya, 'Home');
  await pressOn(maya, 'BackBtn');
  await pressOn(maya, 'chatTabBtn');
  await press(maya, 'Pages');
  await press(maya, 'Is there a class on Sunday?');
  await writeMessage(maya, 'At eleven!');
  await seeWords(gal, 'At eleven!');
});
