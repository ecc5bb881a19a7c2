import { demoAccount } from '../../dev/backend/demoAccount';
import { startBackend, type Backend } from '../../dev/backend/server';
import { postId } from '../../dev/backend/world/posts';
import { startPhone, type Phone, type PhoneSystem } from '../../dev/phone/startPhone';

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

it.each(['android', 'ios'] as const)('signs in on %s, and comments with a picture', async system => {
  phone = start(system, { as: 'nobody' });
  await phone.press('Sign In');
  await phone.type('emailInput', demoAccount.email);
  await phone.submit();
  await phone.waitFor('passwordInput');
  await phone.type('passwordInput', demoAccount.password);
  await phone.press('loginBtn');
  await phone.waitUntil(() => phone.getPlace() === 'Home');

  // An iPhone's picker gives bare paths.
  const path = system === 'ios' ? '/private/tea.jpg' : 'file:///private/tea.jpg';
  const bytes = Buffer.from(`tea on ${system}`);
  phone.state.files.set('file:///private/tea.jpg', bytes);
  phone.state.answers.RNCImageCropPicker = { openPicker: async () => ({ path, mime: 'image/jpeg' }) };
  phone.open('Post', { entityId: postId('registration-guide') });
  await phone.press('commentCameraBtn');
  await phone.press('Choose from gallery');
  const findUpload = () => [...backend.world.uploads].find(([, upload]) => upload.bytes.equals(bytes));
  await phone.waitUntil(findUpload);
  const text = `Look, tea on ${system}!`;
  await phone.type('commentInput', text);
  await phone.press('sendCommentBtn');
  const findComment = () => [...backend.world.comments.values()].find(comment => comment.text === text);
  await phone.waitUntil(findComment);
  expect(findComment()?.media?.url).toContain(findUpload()?.[0]);
});

describe.each(['android', 'ios'] as const)('a link on %s', system => {
  const link = `https://links.vardum.example/posts/${postId('registration-guide')}`;

  it('opens once, however often the phone tells of it', async () => {
    const linkSession = { params: { '+non_branch_link': link, '+clicked_branch_link': false } };
    phone = start(system, { as: 'maya', link, linkSession });
    await phone.waitUntil(() => phone.getPlace() === 'Post');
    await phone.rest();
    phone.close();
    await phone.rest();
    expect(phone.getPlace()).toBe('Home');

    for (const state of ['background', 'active']) phone.raise('appStateDidChange', { app_state: state });
    phone.raise('RNBranch.initSessionSuccess', linkSession);
    await phone.rest();
    expect(phone.getPlace()).toBe('Home');

    phone.raise('url', { url: link });
    await phone.waitUntil(() => phone.getPlace() === 'Post');
  });
});
