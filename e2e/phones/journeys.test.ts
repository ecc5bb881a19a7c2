import { runInThisContext } from 'node:vm';

import { postTypes } from '@/core/vocabulary/content';

import { demoAccount } from '../../dev/backend/demoAccount';
import { startBackend, type Backend } from '../../dev/backend/server';
import { idOf } from '../../dev/backend/world/ids';
import { memberId } from '../../dev/backend/world/members';
import { postId } from '../../dev/backend/world/posts';
import { readAloud } from '../../dev/phone/readAloud';
import { startPhone, type Phone, type PhoneSystem } from '../../dev/phone/startPhone';

/** The height of one in a field. */
const LINE = 22;

let backend: Backend;
let phone: Phone;
beforeAll(async () => {
  backend = await startBackend();
});
afterEach(() => {
  phone.switchOff();
  expect(phone.complaints).toEqual([]);
});
afterAll(() => backend.close());

const start = (system: PhoneSystem, settings: Partial<Parameters<typeof startPhone>[0]> = {}) =>
  startPhone({ system, backendUrl: `http://localhost:${backend.port}`, ...settings });

const isAt = (place: string) => () => phone.getPlace() === place;

async function signIn() {
  await phone.press('Sign In');
  await phone.type('emailInput', demoAccount.email);
  await phone.submit();
  await phone.waitFor('passwordInput');
  await phone.type('passwordInput', demoAccount.password);
  await phone.press('loginBtn');
  await phone.waitUntil(isAt('Home'));
}

it.each(['android', 'ios'] as const)('signs in on %s, comments with a picture, and signs out', async system => {
  phone = await start(system, { as: 'nobody' });
  await signIn();

  // An iPhone's picker gives bare paths.
  const path = system === 'ios' ? '/private/tea.jpg' : 'file:///private/tea.jpg';
  const bytes = Buffer.from(`tea on ${system}`);
  phone.state.files.set('file:///private/tea.jpg', bytes);
  phone.state.answers.RNCImageCropPicker = { openPicker: async () => ({ path, mime: 'image/jpeg' }) };
  phone.open('Post', { entityId: postId('registration-guide') });
  const text = `Look, tea on ${system}!`;
  await phone.type('commentInput', text);
  await phone.press('commentCameraBtn');
  await phone.press('Choose from gallery'); // though the keyboard is open
  const findUpload = () => [...backend.world.uploads].find(([, upload]) => upload.bytes.equals(bytes));
  await phone.waitUntil(findUpload);
  await phone.press('sendCommentBtn');
  const findComment = () => [...backend.world.comments.values()].find(comment => comment.text === text);
  await phone.waitUntil(findComment);
  expect(findComment()?.media?.url).toContain(findUpload()?.[0]);

  const copy = 'file:///data/user/0/org.example.vardum/cache/react-native-image-crop-picker/tea.jpg';
  phone.state.files.set(copy, bytes);
  let hasCookies = true;
  phone.state.answers.Networking = { clearCookies: () => void (hasCookies = false) };
  phone.open('Settings');
  await phone.press('signOutBtn');
  await phone.waitUntil(isAt('Welcome'));
  expect(hasCookies).toBe(false);
  const isClean = () =>
    system === 'android'
      ? !phone.state.files.has(copy)
      : phone.asked.some(([name]) => name === 'RNCImageCropPicker.clean');
  await phone.waitUntil(isClean);
  expect([...phone.state.texts.keys()]).not.toContain('user');
});

it('knows the member again when an iPhone that a push has woken is unlocked', async () => {
  phone = await start('ios', { as: 'nobody' });
  await signIn();
  const { texts, secrets } = phone.state;
  phone.switchOff();

  const ExpoSecureStore = { getValueWithKeyAsync: () => Promise.reject(new Error('Interaction is not allowed')) };
  phone = await start('ios', { as: 'nobody', texts, secrets, answers: { ExpoSecureStore } });
  await phone.waitFor('Sign In');
  delete phone.state.answers.ExpoSecureStore;
  phone.raise('appStateDidChange', { app_state: 'active' });
  await phone.waitUntil(isAt('Home'));
});

const findChatLines = () => phone.asked.filter(([name]) => name === 'WebSocketModule.connect');

/** Until the chat has its line, and the app follows the phone. */
async function signInWithChat() {
  phone = await start('android', { as: 'nobody' });
  await signIn();
  await phone.waitUntil(() => findChatLines().length === 1);
  await phone.waitUntil(() => phone.asked.some(([name]) => name === 'Pushwoosh.setMultiNotificationMode'));
  await phone.rest();
}

it('connects the chat anew when the network is back, though its line never told of the outage', async () => {
  await signInWithChat();
  for (const type of ['none', 'wifi']) {
    phone.raise('netInfo.networkStatusDidChange', { type, isConnected: type !== 'none', details: null });
    await phone.rest();
  }
  await phone.waitUntil(() => findChatLines().length === 2);
  // Left open, the old one would outlast the next leaving of the app.
  expect(phone.asked.filter(([name]) => name === 'WebSocketModule.close')).toHaveLength(1);
});

it('connects the chat again when Android has ended only the screens, and opens a link once', async () => {
  await signInWithChat();
  await phone.reopen();
  await phone.waitUntil(() => findChatLines().length === 2);

  phone.raise('url', { url: `https://links.vardum.example/posts/${postId('registration-guide')}` });
  await phone.waitUntil(isAt('Post'));
  await phone.rest();
  expect(phone.asked.filter(call => call.includes('Universal Link Open'))).toHaveLength(1);
});

it("takes Apple's closed sheet for no failure, and tells the log of a real one", async () => {
  phone = await start('ios', { as: 'nobody' });
  await phone.press('Sign In');
  await phone.press('Continue with Apple');
  await phone.rest();
  expect(phone.alerts).toEqual([]);

  const requestAsync = () => Promise.reject(new Error('No answer from Apple'));
  phone.state.answers.ExpoAppleAuthentication = { requestAsync };
  await phone.press('Continue with Apple');
  await phone.waitUntil(() => phone.alerts.length > 0);
  const readLog = () => JSON.stringify(backend.deviceCalls.filter(({ service }) => service === 'logCollection'));
  await phone.waitUntil(() => readLog().includes('No answer from Apple'));
  expect(readLog()).not.toContain('canceled');
});

it('names the time zone of an iPhone beside the time of an event', async () => {
  // Jest gives each test a copy of the environment; only the real one moves the clock to another zone.
  const { env }: typeof process = runInThisContext('process');
  const ownZone = env.TZ;
  env.TZ = 'Asia/Kolkata';
  try {
    phone = await start('ios', { as: 'maya' });
    await phone.waitUntil(isAt('Home'));
    phone.open('EventView', { entityId: idOf('event', 'picnic') });
    await phone.waitFor('GMT+5:30');
  } finally {
    if (ownZone === undefined) delete env.TZ;
    else env.TZ = ownZone;
  }
});

it('keeps a half-written review from the finger that moves screens of an iPhone away', async () => {
  phone = await start('ios', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('FriendRequests');
  await phone.back();
  expect(phone.getPlace()).toBe('Home');

  phone.open('ReviewEditor', { page: { id: idOf('page', 'grove') } });
  await phone.type('reviewText', 'Good tea, and');
  await phone.back();
  expect(phone.getPlace()).toBe('ReviewEditor');
});

it.each(['android', 'ios'] as const)('leads the screen reader of %s back from a sheet', async system => {
  phone = await start(system, { as: 'nobody' });
  await phone.press('signupBtn');
  await phone.press('languageButton');
  await phone.press('language-de');
  await phone.waitUntil(() => !phone.isShown('language-de'));
  await phone.rest();
  expect(phone.asked.findLast(([name]) => name === 'ScreenReader.focus')).toEqual([
    'ScreenReader.focus',
    'languageButton',
  ]);
});

it('reads a card to an Android’s screen reader as a whole, which can press it', async () => {
  backend.world.members.get(memberId('maya'))?.requests.add(memberId('dor')); // who has initials for a picture
  phone = await start('android', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('FriendRequests');
  const request = `friendRequest_${memberId('dor')}`;
  await phone.waitFor(request);
  expect(readAloud(phone.find(request))).toMatch(/^Dor Amar, Friedrichshain, /);

  phone.open('PostListsView', { postType: postTypes.REAL_ESTATE });
  const id = `entityCompactView_${postId('sublet')}`;
  await phone.waitFor(id);
  const card = phone.find(id);
  expect(readAloud(card)).toMatch(/Two rooms in Schöneberg.* By Alexandra.*, €980, /);
  expect(readAloud(card)).not.toContain('Message');
  expect(card.props.focusable).toBe(true);
  phone.screen.send(card, 'topClick', {});
  await phone.waitUntil(isAt('Post'));
});

it('takes touches beside the words of a greyed button on Android', async () => {
  phone = await start('android', { as: 'maya' });
  await phone.waitFor('customTabBar');
  phone.open('PostEditor', { postType: 'job' });
  await phone.waitFor('postEditorSubmitCommand');
  await phone.rest();
  const button = phone.find('postEditorSubmitCommand');
  const { boxOf, findAt, listenerOf } = phone.screen;
  const { x, y } = boxOf(button);
  expect(button.props.accessibilityState).toMatchObject({ disabled: true });
  expect(listenerOf(findAt({ x: x - 10, y }))?.tag).toBe(button.tag);
});

it('lets a touch through the fade above a bar on Android', async () => {
  phone = await start('android', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('OnBoardingAddFriends');
  await phone.waitFor('Eyal Sasson');
  await phone.rest();
  const { boxOf, commands, scrollerOf } = phone.screen;
  const [button, bar] = ['Eyal Sasson', 'addFriendsSubmitButton'].map(phone.find);
  const list = scrollerOf(button);
  if (!button || !list) throw new Error('No list of members');
  commands.scrollTo?.(list, 0, boxOf(button).y + boxOf(button).height - boxOf(bar).y);
  await phone.rest();
  expect(phone.findObstacle(button)).toBeUndefined();
});

it('gives the touches on a name to the picture behind it on Android', async () => {
  phone = await start('android', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('Profile', { entityId: memberId('dana') });
  await phone.waitFor('profilePicture');
  await phone.rest();
  const { boxOf, findAt, listenerOf } = phone.screen;
  expect(listenerOf(findAt(boxOf(phone.find('profileUserName'))))?.props.testID).toBe('profilePicture');
});

it.each(['android', 'ios'] as const)('leads to what a post still lacks on %s, at the first press', async system => {
  phone = await start(system, { as: 'maya' });
  await phone.waitFor('customTabBar');
  phone.open('PostEditor', { postType: 'job', title: 'A gardener' });
  await phone.waitFor('jobTitle');
  await phone.rest();
  const before = phone.asked.length;
  await phone.press('postEditorSubmitCommand');
  await phone.rest();
  const asked = phone.asked.slice(before).map(([name]) => name);
  expect(asked).toEqual(expect.arrayContaining(['RCTScrollView.scrollTo', 'ScreenReader.focus']));
});

it.each([
  { system: 'android', camera: 32, end: 640 - 48, lastButton: 640 - 48 },
  { system: 'ios', camera: 47, end: 844, lastButton: 844 - 20 },
] as const)(
  'keeps clear of the camera, the bar and the keyboard of $system',
  async ({ system, camera, end, lastButton }) => {
    phone = await start(system, { as: 'maya' });
    await phone.waitFor('customTabBar');
    await phone.rest();
    const getEdges = (what: string) => {
      const { y, height } = phone.screen.boxOf(phone.find(what));
      return { top: y, bottom: y + height };
    };
    expect(getEdges('appMenuBtn').top).toBeGreaterThanOrEqual(camera);
    expect(getEdges('customTabBar').bottom).toBe(end);

    phone.open('ListView', { entityId: idOf('list', 'doctors') });
    await phone.rest();
    const map = phone.screen.getViews().find(([{ name }]) => name === 'RNMapsMapView')?.[0];
    if (map) phone.screen.send(map, 'topPress', { action: 'press' });
    await phone.waitFor('listMapSlides');
    await phone.rest();
    expect(getEdges('listMapSlides').bottom).toBeLessThanOrEqual(end);

    phone.open('Post', { entityId: postId('registration-guide') });
    await phone.press('commentCameraBtn');
    await phone.rest();
    expect(getEdges('Choose from gallery').bottom).toBeLessThanOrEqual(lastButton);
    await phone.back();
    await phone.rest();
    expect(getEdges('sendCommentBtn').bottom).toBeLessThanOrEqual(lastButton);

    await phone.type('commentInput', 'Tea?');
    await phone.rest();
    expect(getEdges('sendCommentBtn').bottom).toBeLessThanOrEqual(phone.keyboardTop);
    expect(getEdges('sendCommentBtn').bottom).toBeGreaterThan(phone.keyboardTop - 60);
  },
);

it('opens a dialog on an iPhone once the menu that led there has left the screen', async () => {
  phone = await start('ios', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('PageView', { entityId: idOf('page', 'shemesh') });
  await phone.press('pageMenu');
  await phone.press('Claim Ownership');
  await phone.type('claimText', 'My name is over the door.');
  await phone.press('claimSubmit');
  await phone.press('claimDone');
});

describe.each(['android', 'ios'] as const)('a quick second tap on %s', system => {
  it('leaves alone what comes, and what lies below that has gone', async () => {
    phone = await start(system, { as: 'maya' });
    await phone.waitUntil(isAt('Home'));
    phone.open('Post', { entityId: postId('registration-guide') });
    await phone.pressTwice('commentCameraBtn');
    await phone.press('Cancel');

    await phone.pressTwice('postBackBtn');
    await phone.rest();
    expect([phone.getPlace(), phone.isShown('appMenuScrollView')]).toEqual(['Home', false]);

    phone.open('MyCity', {});
    await phone.press('changeProfilePicture');
    await phone.pressTwice('Cancel');
    await phone.rest();
    expect(phone.getPlace()).toBe('MyCity');
  });

  it('keeps the keyboard open for the next field', async () => {
    phone = await start(system, { as: 'nobody' });
    await phone.press('Sign In');
    await phone.type('emailInput', demoAccount.email);
    await phone.pressTwice('emailVerificationSubmitButton');
    await phone.waitFor('passwordInput');
    expect(phone.isKeyboardOpen()).toBe(true);
  });
});

it.each(['android', 'ios'] as const)('keeps the comment that is answered in sight on %s', async system => {
  phone = await start(system, { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('Post', { entityId: postId('registration-guide') });
  await phone.waitFor('replyCommentBtn');
  await phone.rest();
  const getBottom = (what: string) => {
    const { y, height } = phone.screen.boxOf(phone.find(what));
    return y + height;
  };
  phone.screen.commands.scrollToEnd?.(phone.find('commentsList'));
  await phone.rest();
  expect(getBottom('replyCommentBtn')).toBeGreaterThan(phone.keyboardTop);

  await phone.press('replyCommentBtn');
  await phone.rest();
  expect(getBottom('sendCommentBtn')).toBeLessThanOrEqual(phone.keyboardTop);
  expect(getBottom('replyCommentBtn')).toBeLessThan(getBottom('commentsList'));
});

it.each(['android', 'ios'] as const)('adds a picture to a deal on %s though the keyboard is open', async system => {
  phone = await start(system, { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('PostEditor', { postType: postTypes.DEAL });
  await phone.press('Studio Levi: illustration and drawing classes');
  await phone.press('Online Only');
  await phone.press('Next');
  await phone.type('deal-title', 'Tea');
  await phone.press('addMedia');
  await phone.waitFor('Upload images');
});

/** What a member sees of the field in which a post is written. */
function lookAtText() {
  const { boxOf, scrollerOf } = phone.screen;
  const field = phone.find('postTextArea');
  const page = scrollerOf(field);
  const [{ y, height }, frame] = [boxOf(field), boxOf(page)];
  const [start, end] = [Math.max(y, frame.y), Math.min(y + height, frame.y + frame.height, phone.keyboardTop)];
  return { field, page, start, end, middle: y + height / 2 };
}

it.each(['android', 'ios'] as const)('keeps the line in sight that is tapped in a long text on %s', async system => {
  phone = await start(system, { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('PostEditor', { postType: postTypes.STATUS_UPDATE });
  await phone.type('postTextArea', 'One line\n'.repeat(26));
  const { field, page } = lookAtText();
  phone.screen.commands.blur?.(field);
  if (page) phone.screen.commands.scrollTo?.(page, 0, 0);
  await phone.rest();

  await phone.press('postTextArea');
  await phone.rest();
  const { start: top, end, middle } = lookAtText();
  expect(middle).toBeGreaterThan(top + LINE / 2);
  expect(middle).toBeLessThan(end - LINE / 2);
});

it('leaves a text its room on a small phone, whomever it may mean', async () => {
  phone = await start('android', { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('PostEditor', { postType: postTypes.STATUS_UPDATE });
  await phone.type('postTextArea', 'Tea with @dan');
  await phone.waitFor('Dana Weiss');
  await phone.rest();
  const { start: top, end } = lookAtText();
  expect(end - top).toBeGreaterThan(2 * LINE);
});

it.each(['android', 'ios'] as const)(
  'answers a friend on %s, with the newest message above the keyboard',
  async system => {
    const members = ['yonatan', 'maya'].map(memberId);
    const { messages } = backend.chat.open(memberId('yonatan'), 'messaging', undefined, { members });
    const question = String(messages.at(-1)?.text);
    phone = await start(system, { as: 'maya' });
    await phone.waitUntil(isAt('Home'));
    phone.open('Chat', { participantId: memberId('yonatan') });

    const expectInSight = async (text: string) => {
      await phone.waitFor(text);
      await phone.rest();
      const message = phone.screen.boxOf(phone.find(text));
      const field = phone.screen.boxOf(phone.find('chatInput'));
      expect(message.y).toBeGreaterThan(phone.screen.boxOf(phone.find('chatMessages')).y);
      expect(message.y + message.height).toBeLessThanOrEqual(field.y);
      return field.y + field.height;
    };
    await expectInSight(question);
    const answer = `Yes, from ${system}!`;
    await phone.type('chatInput', answer);
    expect(await expectInSight(question)).toBeLessThan(phone.keyboardTop);
    await phone.press('chatSubmitBtn');
    await phone.waitUntil(() => messages.at(-1)?.text === answer);
    await expectInSight(answer);
  },
);

it.each([
  { system: 'android', end: 'topRenderProcessGone' },
  { system: 'ios', end: 'topContentProcessDidTerminate' },
] as const)('gives a text back whose page $system has ended to save room', async ({ system, end }) => {
  phone = await start(system, { as: 'maya' });
  await phone.waitUntil(isAt('Home'));
  phone.open('RichTextEditor', { onSubmit: () => {} });
  const tell = async (message: object) => {
    await phone.waitFor('richTextEditorWebView');
    const page = phone.find('richTextEditorWebView');
    phone.screen.send(page, 'topMessage', { data: JSON.stringify(message) });
    await phone.rest();
    return page;
  };
  await tell({ type: 'EDITOR_INITIALIZED' });
  const data = { html: '<p>Tea at five</p>', text: 'Tea at five', formatting: {}, selection: null };
  const page = await tell({ type: 'CONTENT_CHANGE', data });

  phone.asked.length = 0;
  phone.screen.send(page, end, { didCrash: false });
  await phone.rest();
  await tell({ type: 'EDITOR_INITIALIZED' });
  expect(phone.asked).toContainEqual(['RNCWebView.injectJavaScript', expect.stringContaining('Tea at five')]);
  expect(phone.find('richTextEditorWebView').tag).not.toBe(page.tag);
});

describe.each(['android', 'ios'] as const)('a link on %s', system => {
  const link = `https://links.vardum.example/posts/${postId('registration-guide')}`;

  it('opens once, however often the phone tells of it', async () => {
    const linkSession = { params: { '+non_branch_link': link, '+clicked_branch_link': false } };
    phone = await start(system, { as: 'maya', link, linkSession });
    await phone.waitUntil(isAt('Post'));
    await phone.rest();
    phone.close();
    await phone.rest();
    expect(phone.getPlace()).toBe('Home');

    for (const state of ['background', 'active']) phone.raise('appStateDidChange', { app_state: state });
    phone.raise('RNBranch.initSessionSuccess', linkSession);
    await phone.rest();
    expect(phone.getPlace()).toBe('Home');

    phone.raise('url', { url: link });
    await phone.waitUntil(isAt('Post'));
  });
});
