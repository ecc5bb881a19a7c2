import type { Page } from 'playwright-core';

import { flip, hold, part, press, pressPart, seen, tap, until } from './hands';
import type { OpenBuild } from './openApp';
import { getRoute, goBack, openMembers, openPhoneOf, openRoute } from './openMembers';
import { nationalityGroups } from '../dev/backend/world/communities';
import { idOf } from '../dev/backend/world/ids';
import { memberId } from '../dev/backend/world/members';
import { neighborhoods } from '../dev/backend/world/places';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

const written = () => [...app.backend.world.posts.values()];
const find = (words: string) => written().findLast(({ text, title }) => text.includes(words) || title.includes(words));

const openEditor = (params: object) => openRoute(page, 'PostEditor', { navigateToPostPage: true, ...params });
const editors = ['PostEditor', 'ReviewEditor'];
const isLeft = () => until(async () => !editors.includes((await getRoute(page)).name));
const publish = () => pressPart(page, 'postEditorSubmitCommand');
const cancel = () => pressPart(page, 'postEditorHeaderCloseButton');
const text = () => page.getByTestId('postTextArea');
const showPost = (words: string) => part(page, 'postPageBody').getByText(words).first().waitFor();

async function attachPicture() {
  const chooser = page.waitForEvent('filechooser');
  await pressPart(page, 'postEditor-camera');
  await press(page, 'Choose from gallery');
  await (await chooser).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: await page.screenshot() });
}

/** Looks at one type after the other. */
async function changeType(phone: Page, ...types: string[]) {
  for (const type of types) {
    await pressPart(phone, 'postEditorTypeToggle');
    await pressPart(phone, `${type}PostType`);
  }
}

const openMenu = () => tap(part(page, 'postPageBody').getByTestId('postHeaderMoreBtn').first());

async function openEdit() {
  await openMenu();
  await press(page, 'Edit Post');
}

it('publishes a status once, however often one presses, with the pictures that are still on their way', async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('Who takes the first bus?');
  app.backend.trouble({ path: '/uploads', method: 'POST', delay: 800, times: 1 });
  await attachPicture();
  await page.getByTestId('postEditorSubmitCommand').dblclick();
  await showPost('Who takes the first bus?');
  expect(written().filter(post => post.text === 'Who takes the first bus?')).toMatchObject([
    { postType: 'statusUpdate', media: [{ url: expect.stringContaining('/uploads/post/') }], link: null },
  ]);
});

it('stays open when a picture fails after publishing, until the member says how to go on', async () => {
  await openEditor({ postType: 'statusUpdate' });
  app.backend.trouble({ path: '/uploads', method: 'POST', delay: 800, status: 500, times: 1 });
  await attachPicture();
  await publish();
  await page.getByText("1 image couldn't be uploaded.").waitFor();
  await text().fill('Look at this');
  await publish();
  expect(find('Look at this')).toBeUndefined();

  await pressPart(page, 'retryMedia');
  await publish();
  await showPost('Look at this');
  expect(find('Look at this')?.media).toHaveLength(1);
});

type Fields = Record<string, string>;

const [{ street } = { street: '' }] = neighborhoods;
const placeId = idOf('place', `${street} a`);
const place = { location: { fullAddress: street }, googlePlaceId: placeId };

/** The names of the fields stand for what is written into them; `given` is what other screens would choose. */
const types: [type: string, given: object, fields: Fields, held: object][] = [
  ['tipRequest', { tags: ['vets'] }, { postTextArea: 'Who sees cats?' }, { text: 'Who sees cats?', tags: ['vets'] }],
  [
    'promotion',
    {},
    { titledPostTitle: 'Yoga at dawn', postTextArea: 'Bring socks & a friend' },
    { title: 'Yoga at dawn', text: 'Bring socks & a friend' },
  ],
  [
    'job',
    { tags: ['tech'], text: 'You write code.', templateData: { workFromHome: true } },
    { jobTitle: 'Gardener', jobCompany: 'Lichtung' },
    { title: 'Gardener', tags: ['tech'], templateData: { company: 'Lichtung', workFromHome: true } },
  ],
  [
    'realEstate',
    place,
    {
      realEstateTitleInput: 'Loft for two',
      postEditorPrice: '1,200',
      realEstateSize: '62',
      realEstateDescriptionInput: 'Bright',
    },
    {
      title: 'Loft for two',
      text: 'Bright',
      postSubType: 'offering',
      placeId,
      templateData: { price: 1200, size: '62' },
    },
  ],
  [
    'giveAndTake',
    place,
    { giveTakeTitle: 'A sofa', postEditorPrice: '40', giveTakeDescription: 'Yellow' },
    { title: 'A sofa', text: 'Yellow', tags: ['for sale'], placeId, templateData: { price: 40 } },
  ],
  [
    'guide',
    { tags: ['legal'], text: 'Take a number.' },
    { guideTitle: 'Papers' },
    { title: 'Papers', tags: ['legal'] },
  ],
];

it.each(types)('writes, edits and deletes a %s, of which the server holds what was entered', async (...row) => {
  const [postType, given, fields, held] = row;
  await openEditor({ postType, ...given });
  for (const [name, value] of Object.entries(fields)) await page.getByTestId(name).fill(value);
  await publish();
  const [[name = '', first = ''] = []] = Object.entries(fields);
  await showPost(first);
  const before = structuredClone(find(first));
  expect(before).toMatchObject({ postType, ...held });

  await openEdit();
  await page.getByTestId(name).fill(`${first}!`);
  await publish();
  await showPost(`${first}!`);
  const changed = first === before?.title ? { title: `${first}!` } : { text: `${first}!` };
  expect(find(`${first}!`)).toEqual({ ...before, ...changed, edited: true });

  const deletion = page.waitForResponse(response => response.request().method() === 'DELETE');
  await openMenu();
  await pressPart(page, /^delet.*PostBtn$/);
  await press(page, 'Yes');
  await deletion;
  expect(find(first)).toBeUndefined();
});

/** The first tag that the category picker offers. */
async function pickTopic(field: string) {
  await pressPart(page, field);
  await page.getByTestId('mainTag').first().dblclick();
  await page.getByTestId('mainTag').first().waitFor({ state: 'detached' });
}

it.each([
  ['tipRequest', 'tipRequestTopic', 'postTextArea'],
  ['guide', 'guideTopic', 'guideTitle'],
])('gives a %s the topic that the member picks', async (postType, field, name) => {
  await openEditor({ postType, text: 'Take a number.' });
  await pickTopic(field);
  await page.getByTestId(name).fill(`A ${postType} with a topic`);
  await publish();
  await showPost(`A ${postType} with a topic`);
  expect(find(`A ${postType} with a topic`)).toMatchObject({ postType, tags: [expect.any(String)] });
});

it('recommends a place of which there is no page yet: makes one, whatever is pressed twice, and reviews it', async () => {
  await openEditor({ postType: 'recommendation' });
  await page.getByTestId('recommendationTitle').fill('Sonnen');
  await tap(page.getByText('Bäckerei Sonnenkorn'));
  await pickTopic('selectrecommendationTags');
  await tap(page.getByText('Select languages you supply service in'));
  await press(page, 'English');
  await press(page, 'Apply');
  await page.getByTestId('postEditorSubmitCommand').dblclick();

  await tap(page.getByLabel('4', { exact: true }).last());
  await page.getByTestId('reviewText').fill('Rye bread as at home');
  app.backend.trouble({ path: '/uploads', method: 'POST', status: 500, times: 1 });
  await attachPicture();
  await page.getByTestId('retryMedia').waitFor();
  await pressPart(page, 'publishReview');
  await pressPart(page, 'retryMedia');
  await page.getByTestId('retryMedia').waitFor({ state: 'detached' });
  await page.getByTestId('publishReview').dblclick();
  await isLeft();
  const made = [...app.backend.world.pages.values()].filter(({ name }) => name === 'Bäckerei Sonnenkorn');
  expect(made).toMatchObject([{ owners: [], spokenLanguages: ['en'], website: 'https://sonnenkorn.example' }]);
  // The address of a place's photo holds the app's key.
  expect(made[0]?.media.url).not.toContain('key=');
  const reviews = [...app.backend.world.reviews.values()].filter(review => review.pageId === made[0]?.id);
  const media = [{ url: expect.stringContaining('/uploads/review/') }];
  expect(reviews).toMatchObject([{ rating: 4, text: 'Rye bread as at home', media }]);
  await press(page, 'Done');
  await seen(page, 'Rye bread as at home').waitFor();
});

it('tells that a recommendation may be there though no answer came', async () => {
  await openEditor({ postType: 'recommendation' });
  await page.getByTestId('recommendationTitle').fill('Aleph');
  await press(page, 'Aleph Books');
  await publish();
  await tap(page.getByLabel('4', { exact: true }).last());
  await page.getByTestId('reviewText').fill('They order anything');
  app.backend.trouble({ path: '/v1/reviews', method: 'POST', lose: true, times: 1 });
  await pressPart(page, 'publishReview');
  await press(page, 'Dismiss');
  await goBack(page);
  await cancel();
  await seen(page, /^It's unclear whether this has gone through/).waitFor();
  await press(page, 'Leave');
  await isLeft();
});

it("lets a member who offers a business's deal go on once the business is named", async () => {
  await openEditor({});
  await pressPart(page, 'dealPostType');
  await press(page, 'Maya Levi');
  await part(page, 'dealTitle').fill('Aleph');
  await press(page, 'Aleph Books');
  await press(page, 'Online Only');
  await press(page, 'Next');
  await part(page, 'dealOffer').waitFor();
  await goBack(page);
  await isLeft();
});

it("leads back from a business's deal to the post that it was, which gets none of its pictures", async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('Who reads?');
  await changeType(page, 'deal');
  await press(page, 'Maya Levi');
  await part(page, 'dealTitle').fill('Aleph');
  await press(page, 'Aleph Books');
  await press(page, 'Online Only');
  await page.keyboard.press('Escape');
  await publish();
  await showPost('Who reads?');
  expect(find('Who reads?')).toMatchObject({ postType: 'statusUpdate', media: [], pageId: null });
});

it('takes a text along to another type of post', async () => {
  await openEditor({});
  await pressPart(page, 'tipRequestPostType');
  await text().fill('Where do I\nget <forms>?');
  await changeType(page, 'statusUpdate');
  expect(await text().inputValue()).toBe('Where do I\nget <forms>?');
  await publish();
  await showPost('get <forms>?');
  expect(find('get <forms>?')).toMatchObject({ postType: 'statusUpdate', tags: [] });
});

it('takes a picture along to another type of post that is still on its way, also when it fails', async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('Bring a lock');
  app.backend.trouble({ path: '/uploads', method: 'POST', delay: 3000, status: 500, times: 1 });
  await attachPicture();
  await changeType(page, 'guide');
  await part(page, 'guideTitle').fill('The lake by bike');
  await pickTopic('guideTopic');
  await pressPart(page, 'retryMedia');
  await publish();
  await showPost('The lake by bike');
  expect(find('The lake by bike')).toMatchObject({ postType: 'guide', media: [{ type: 'image' }] });
});

it.each([
  ['guide, which shows none', 'guide', 'guideTitle', 'statusUpdate', { url: 'http://site.community/ferry' }],
  ['promotion, whose preview was deleted', 'promotion', 'titledPostTitle', 'job', null],
])('leaves the link of a %s, as it was after a look at another type', async (_, postType, title, other, link) => {
  const payload = { postType, title: `A ${postType} by ferry`, text: 'site.community/ferry\nat noon', tags: ['legal'] };
  await openEditor(payload);
  await publish();
  await showPost(payload.title);
  const post = find(payload.title);
  Object.assign(post ?? {}, { link });

  await openEditor({ mode: 1, postData: { id: post?.id, link, payload } });
  await changeType(page, other, postType);
  await part(page, title).fill(`The ${postType} by ferry`);
  await publish();
  expect((await until(() => find(`The ${postType} by ferry`))).link).toEqual(link);
  await isLeft();
});

it('keeps for the way back what another type does not show, and publishes nothing of it', async () => {
  await openEditor({ postType: 'job', ...place });
  await changeType(page, 'giveAndTake');
  await part(page, 'giveTakeTitle').fill('An armchair');
  await part(page, 'giveTakeDescription').fill('Who moves on Sunday?');
  await changeType(page, 'recommendation');
  await part(page, 'recommendationTitle').fill('Aleph');
  await press(page, 'Aleph Books');
  await seen(page, 'books.example').waitFor();
  await changeType(page, 'giveAndTake');
  await publish();
  await showPost('Who moves on Sunday?');
  const armchair = { title: 'An armchair', placeId, tags: ['free'], templateData: { price: 0 }, pageId: null };
  expect(find('Who moves on Sunday?')).toMatchObject(armchair);

  await openEditor({ postType: 'giveAndTake', ...place, title: 'A lamp', text: 'Who has room for it?' });
  await changeType(page, 'statusUpdate');
  await publish();
  await showPost('Who has room for it?');
  const sent = { postType: 'statusUpdate', title: '', placeId: null, postSubType: null, templateData: {} };
  expect(find('Who has room for it?')).toMatchObject(sent);
});

it('says what is missing once "Publish" is pressed, and sends nothing before it is there', async () => {
  await openEditor({ postType: 'job', title: 'A gardener', text: 'Trees', tags: ['food'] });
  await seen(page, 'Location (optional)').waitFor();
  await publish();
  await seen(page, 'Location').waitFor();
  await page.getByLabel('Required field').waitFor(); // for whoever can't see the red
  expect(find('A gardener')).toBeUndefined();
  await flip(page.getByRole('switch').filter({ visible: true })); // one works from home
  await publish();
  await showPost('A gardener');
});

it('keeps whom a text names, and that its preview was deleted, when it is changed under another type', async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('site.community/garden\nAsk @Noa');
  await press(page, 'Noa Friedman');
  await pressPart(page, 'linkPreview');
  await press(page, 'Delete Preview');
  await changeType(page, 'recommendation', 'giveAndTake');
  await part(page, 'giveTakeDescription').press('Control+Home');
  await page.keyboard.type('Come along!\n');
  await changeType(page, 'statusUpdate');
  await publish();
  await showPost('Come along!');
  const sent = `Come along!\nsite.community/garden\nAsk @user:${memberId('noa')}`;
  expect(find('Come along!')).toMatchObject({ text: sent, link: null });
});

it('fills a list to which nobody else may add', async () => {
  const mediaGallery = [{ type: 'image', url: '/a.png' }];
  await openEditor({ postType: 'list', title: 'My corners', text: 'To be alone', tags: ['food'], mediaGallery });
  await flip(page.getByRole('switch').filter({ visible: true }));
  await publish();
  await pressPart(page, 'addListItem');
  await part(page, 'list_itemTitle').waitFor();
  await goBack(page);
  await goBack(page);
});

it('leaves the markup of a text that goes through a field without any', async () => {
  const guide = '<h2>First</h2><p>Take <strong>a number</strong></p>';
  await openEditor({ postType: 'guide', title: 'The office', tags: ['legal'], text: guide });
  await changeType(page, 'tipRequest', 'statusUpdate', 'guide');
  await publish();
  await showPost('The office');
  expect(find('The office')?.text).toBe(guide);
});

it('edits the same post after a look at what would be written anew, and keeps its topic', async () => {
  await openEditor({ postType: 'tipRequest', tags: ['legal'] });
  await text().fill('Who needs a lawyer?');
  await publish();
  await showPost('Who needs a lawyer?');
  await openEdit();
  await changeType(page, 'job', 'recommendation', 'tipRequest');
  await part(page, 'postTextArea').fill('Who knows a lawyer?');
  await publish();
  await showPost('Who knows a lawyer?');
  expect(find('Who needs a lawyer?')).toBeUndefined();
  expect(find('Who knows a lawyer?')).toMatchObject({ postType: 'tipRequest', tags: ['legal'], edited: true });
});

it.each([
  ['a look at', 'statusUpdate', 'job'],
  ['beginning with', 'job', 'realEstate'],
])("is for those from the member's country after %s an advert, which is for all", async (_, opened, detour) => {
  const [group] = nationalityGroups;
  group?.origins.push('fr'); // then one chooses who from which country sees a post
  const phone = await openPhoneOf(app, 'elad');
  await openRoute(phone, 'PostEditor', { postType: opened });
  await changeType(phone, detour, 'statusUpdate');
  await part(phone, 'postTextArea').fill(`Who is from my country? (${opened})`);
  await pressPart(phone, 'postEditorSubmitCommand');
  const sent = await until(() => find(`(${opened})`));
  group?.origins.pop();
  expect(sent.contextCountryCode).toEqual(['376']);
  await phone.context().close();
});

it('shows what a link leads to, and sends it along', async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('site.community/first-bus\nis all I found');
  await publish();
  await showPost('is all I found');
  expect(find('is all I found')?.link).toMatchObject({ url: 'http://site.community/first-bus' });
});

it('keeps all that an edit does not change, and the text of one that failed', async () => {
  await openEdit();
  await text().waitFor();
  await text().fill('site.community/first-bus\nis the timetable');
  app.backend.trouble({ path: '/v1/posts', method: 'PUT', status: 500, times: 1 });
  await publish();
  await press(page, 'Dismiss');
  expect(await text().inputValue()).toContain('timetable');

  await publish();
  await showPost('is the timetable');
  expect(find('is the timetable')).toMatchObject({ link: { url: 'http://site.community/first-bus' }, edited: true });
  expect(find('is all I found')).toBeUndefined();

  await openEdit();
  await pressPart(page, 'linkPreview');
  await press(page, 'Delete Preview');
  await changeType(page, 'recommendation', 'statusUpdate');
  await publish();
  await until(() => find('is the timetable')?.link === null);
  await isLeft();
});

/** The first press on a phone's back button only closes the keyboard. */
async function pressBack() {
  await text().blur();
  await page.keyboard.press('Escape');
}

it.each([
  ['the cancel button', cancel],
  ["the phone's back button", pressBack],
])('by %s one leaves an empty editor at once, and is asked before a text is lost', async (_, leave) => {
  await openEditor({ postType: 'tipRequest' });
  await text().waitFor();
  await leave();
  await isLeft();

  await openEditor({ postType: 'tipRequest' });
  await text().fill('Where is');
  await leave();
  await press(page, 'Cancel');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await text().inputValue()).toBe('Where is');
  await leave();
  await press(page, 'Delete');
  await isLeft();
});

it('loses no text to an event or a deal that takes its place', async () => {
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('Who is in?');
  await changeType(page, 'event');
  await press(page, 'Cancel');
  await pressPart(page, 'dealPostType');
  await press(page, 'Create New Business Page');
  await press(page, 'Cancel');
  expect(await part(page, 'postTextArea').inputValue()).toBe('Who is in?');

  await changeType(page, 'deal');
  await part(page, 'sheetBackdrop').click({ position: { x: 200, y: 100 } });
  expect(await part(page, 'postTextArea').inputValue()).toBe('Who is in?');

  await changeType(page, 'event');
  await press(page, 'Delete');
  await part(page, 'eventCreateView').waitFor();
  await goBack(page);
});

it('leaves an answer what it is when it is edited', async () => {
  await openEditor({ mode: 1, postData: { id: 'answer', payload: { postType: 'activation', text: 'Rye bread' } } });
  await text().fill('Rye bread, always');
  expect(await page.getByTestId('postEditorTypeToggle').count()).toBe(0);
  await cancel();
  await press(page, 'Discard');
  await isLeft();
});

it('publishes nothing by itself once the member wanted to leave, whether they stay or go', async () => {
  const preview = await hold(page, '/v1/scrapedUrls');
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('site.community/lost\nWho has found my gloovs?');
  await publish();
  await cancel();
  await press(page, 'Cancel');
  preview.letGo();
  await seen(page, 'site.community').waitFor();
  await text().fill('Who has found my gloves?');

  const upload = await hold(page, '/uploads');
  await attachPicture();
  await publish();
  await seen(page, 'Uploading').waitFor();
  await cancel();
  await press(page, 'Delete');
  await isLeft();
  upload.letGo();

  // What waits for as much comes later than those would.
  await openEditor({ postType: 'statusUpdate' });
  await text().fill('site.community/found\nNever mind');
  await attachPicture();
  await publish();
  await showPost('Never mind');
  expect(find('Who has found my')).toBeUndefined();
});

it('lets a member leave a post that is being sent, and leads them nowhere when it is there', async () => {
  const sendAndCancel = async (words: string) => {
    const post = await hold(page, '/v1/posts');
    await openEditor({ postType: 'statusUpdate' });
    await text().fill(words);
    await publish();
    await post.isSent;
    await cancel();
    await seen(page, 'Leave now?').waitFor();
    return post;
  };
  const slow = await sendAndCancel('Who thinks twice?');
  slow.letGo();
  await showPost('Who thinks twice?');

  const abandoned = await sendAndCancel('Who is in a hurry?');
  await press(page, 'Leave');
  await isLeft();
  await openRoute(page, 'Groups');
  const answer = page.waitForResponse(response => response.url().endsWith('/v1/posts'));
  abandoned.letGo();
  await answer;
  expect(find('Who is in a hurry?')).toBeDefined();
  await openEditor({ postType: 'tipRequest' });
  await text().fill('Still here?');
  await cancel();
  await press(page, 'Delete');
  await until(async () => (await getRoute(page)).name === 'Groups');
});

it("asks before an introduction's changed words are lost", async () => {
  const introduction = 'IntroductionPostEditorScreen';
  await openRoute(page, introduction, { postId: 'own', text: 'I bake', mode: 1 });
  await part(page, 'introductionText').fill('I bake bread');
  await pressPart(page, 'BackBtn');
  await press(page, 'Discard');
  await until(async () => (await getRoute(page)).name !== introduction);
});
