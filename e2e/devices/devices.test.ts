import { build } from 'esbuild';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Browser, Page } from 'playwright-core';

import { createChatToken } from '../../dev/backend/chat/token';
import { startBackend, type Backend } from '../../dev/backend/server';
import { launchBrowser } from '../browser';
import { eventually } from '../hands';
import { serveBuild } from '../serveBuild';

const html = `<!doctype html><link rel="stylesheet" href="/phone.css">
  <input id="name"><button id="go">Go</button><script src="/phone.js"></script>`;

let folder: string;
let pages: Awaited<ReturnType<typeof serveBuild>>;
let browser: Browser;
let backend: Backend;
let page: Page;
let standInUrl: string;

beforeAll(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'phone-'));
  await writeFile(path.join(folder, 'index.html'), html);
  await build({
    entryPoints: ['e2e/devices/phone.tsx'],
    outfile: path.join(folder, 'phone.js'),
    bundle: true,
    define: { global: 'window' },
    alias: { 'react-native': 'react-native-web' },
    jsx: 'automatic',
    loader: { '.png': 'dataurl' },
  });
  pages = await serveBuild(folder);
  browser = await launchBrowser();
});
afterAll(async () => {
  await Promise.all([browser.close(), pages.close(), rm(folder, { recursive: true })]);
});

beforeEach(async () => {
  backend = await startBackend();
  standInUrl = `http://localhost:${backend.port}`;
  page = await browser.newPage();
  await page.goto(pages.url);
});
afterEach(async () => {
  await page.context().close();
  await backend.close();
});

const readLog = () => page.evaluate(() => window.phone.log);

/** Waits until so much has happened, and tells it. */
async function waitForLog(length: number) {
  await page.waitForFunction(wanted => window.phone.log.length >= wanted, length);
  return readLog();
}

it('registers for push and hears of pushes, also of the one that started it', async () => {
  backend.raise('pushOpened', { l: 'vardum://Chat' });
  const token = await page.evaluate(url => {
    const { push } = window.phone;
    push.init({ appId: 'APP', projectNumber: '1', standInUrl: url });
    push.setTags({ gender: 'f' });
    return push.register();
  }, standInUrl);
  expect(await page.evaluate(() => window.phone.push.getToken())).toBe(token);
  const tags = { service: 'push', operation: 'setTags', arguments: [{ gender: 'f' }] };
  await eventually(() => expect(backend.deviceCalls).toContainEqual(tags));

  await page.evaluate(() => {
    const { log, push } = window.phone;
    push.onReceived(() => log.push('received'));
    push.onOpened(opened => log.push(opened));
  });
  expect(await waitForLog(1)).toEqual([{ l: 'vardum://Chat' }]);
  backend.raise('pushReceived');
  expect(await waitForLog(2)).toContain('received');
});

it('opens links: the one it starts with, later ones, and those of the link service', async () => {
  backend.setInstallLink({ '~campaign': 'spring', '+clicked_branch_link': true });
  await page.goto(`${pages.url}?open=${encodeURIComponent('vardum://Groups?a=1&b=2')}`);
  expect(await page.evaluate(() => window.phone.systemLinks.getInitialUrl())).toBe('vardum://Groups?a=1&b=2');

  const listen = () =>
    page.evaluate(url => {
      const { attribution, log, systemLinks } = window.phone;
      systemLinks.onUrl(opened => log.push(opened));
      attribution.subscribe(({ params }) => log.push(params));
      attribution.init({ sessionTtl: 20_000, standInUrl: url });
    }, standInUrl);
  await listen();
  const installed = { '~campaign': 'spring', '+clicked_branch_link': true, '+is_first_session': true };
  expect(await waitForLog(1)).toEqual([installed]);
  backend.raise('url', 'https://links.vardum.example/groups/tea-7');
  expect(await waitForLog(2)).toEqual([installed, 'https://links.vardum.example/groups/tea-7']);

  await page.reload();
  await listen();
  expect(await waitForLog(1)).toEqual([{ '+clicked_branch_link': false, '+is_first_session': false }]);
});

it('chats, and comes back after a lost connection', async () => {
  await page.evaluate(
    async ([url, token]) => {
      const { createChatClient, log } = window.phone;
      const client = await createChatClient({ apiKey: 'local', timeout: 9000, logger: () => {}, standInUrl: url });
      await client.connectUser({ id: 'maya' }, token);
      client.on(({ type, message, unread_channels: unread }) => {
        if (message) log.push([type, message.text, unread]);
        if (type === 'connection.recovered') log.push(type);
      });
    },
    [standInUrl, createChatToken('maya')] as const,
  );
  backend.chat.say({ from: 'omar', to: 'maya', text: 'Coffee?' });
  expect(await waitForLog(1)).toEqual([['notification.message_new', 'Coffee?', 1]]);

  backend.breakChat();
  expect(await waitForLog(2)).toContain('connection.recovered');
  backend.chat.say({ from: 'omar', to: 'maya', text: 'Still there?' });
  expect(await waitForLog(3)).toContainEqual(['notification.message_new', 'Still there?', 1]);
});

it('asks in dialogs that a press, a key and the back button close as on a phone', async () => {
  await page.evaluate(() => {
    const { back, dialogs, log } = window.phone;
    back.onPress(() => Boolean(log.push('back')));
    dialogs.alert('Leave the group?', 'You can join again.', [
      { text: 'Stay', style: 'cancel' },
      { text: 'Leave', style: 'destructive', onPress: () => log.push('left') },
    ]);
  });
  const dialog = page.getByRole('alertdialog', { name: 'Leave the group?' });
  await page.keyboard.press('Escape');
  await dialog.getByText('You can join again.').waitFor();
  await dialog.getByRole('button', { name: 'Leave' }).click();
  expect(await dialog.count()).toBe(0);
  await page.keyboard.press('Escape');
  expect(await readLog()).toEqual(['left', 'back']);
});

it('picks a date within its limits, or nothing', async () => {
  const field = page.locator('input[type=date]');
  const press = (name: string) => page.getByRole('button', { name }).click();
  const pick = () =>
    page.evaluate(() => window.phone.dialogs.pickDate({ date: new Date(2024, 1, 29), minDate: new Date(2024, 0, 31) }));
  const picked = pick();
  await press('OK');
  expect(await picked).toEqual({ year: 2024, month: 1, day: 29 });

  const dismissed = pick();
  await field.press('Escape');
  expect(await dismissed).toBeNull();

  const corrected = pick();
  await field.fill('2024-01-30');
  await press('OK');
  await field.fill('2024-01-31');
  await press('OK');
  expect(await corrected).toEqual({ year: 2024, month: 0, day: 31 });
});

it('hides the keyboard after the press that takes it away', async () => {
  await page.evaluate(() => {
    const { keyboard, log } = window.phone;
    keyboard.onShown(({ height }) => log.push(height));
    keyboard.onHidden(() => log.push('hidden'));
    document.querySelector('#go')!.addEventListener('click', () => log.push('pressed'));
  });
  await page.locator('#name').click();
  await page.locator('#go').click();
  expect(await waitForLog(3)).toEqual([0, 'pressed', 'hidden']);
});

it('keeps the keyboard for the Tab key, and closes it with Escape before anything else', async () => {
  await page.evaluate(() => {
    const { keyboard, back, log } = window.phone;
    keyboard.onHidden(() => log.push('hidden'));
    back.onPress(() => log.push('back') > 0);
  });
  await page.locator('#name').click();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Shift+Tab');
  expect(await readLog()).toEqual([]);
  await page.keyboard.press('Escape');
  expect(await waitForLog(1)).toEqual(['hidden']);
  await page.keyboard.press('Escape');
  expect(await waitForLog(2)).toEqual(['hidden', 'back']);
});

it('signs in to the social network with a chosen account, or not at all', async () => {
  const logIn = () =>
    page.evaluate(async url => {
      const { socialNetwork } = window.phone;
      socialNetwork.init({ standInUrl: url });
      return [await socialNetwork.logIn(['email']), await socialNetwork.getAccessToken()];
    }, standInUrl);
  const done = logIn();
  await page.getByRole('button', { name: 'Continue as Maya' }).click();
  expect(await done).toEqual([{ isCancelled: false }, 'social-network-maya']);
  const cancelled = logIn();
  await page.getByRole('button', { name: 'Cancel' }).click();
  expect(await cancelled).toEqual([{ isCancelled: true }, null]);
});

it('takes photos from files, made smaller and under their names, and sends them in forms', async () => {
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 600, height: 300 } });
  const chooser = page.waitForEvent('filechooser');
  const picked = page.evaluate(async () => {
    const { localFiles, mediaPicker } = window.phone;
    const [file] = await mediaPicker.openGallery({ kind: 'photo', maxFiles: 1, maxWidth: 200, maxHeight: 200 });
    const cropped = await mediaPicker.crop({ path: file!.path, width: 30, height: 40 });
    const measure = async (path: string) => {
      const { width, height } = await createImageBitmap(await (await fetch(path)).blob());
      return [width, height];
    };
    const form = new FormData();
    await localFiles.addToForm(form, 'file', { path: file!.path, name: 'tea.jpg' });
    const sent = await new Response(form).text();
    return {
      picked: [file!.path.split('/').pop(), file!.mime, await measure(file!.path), await measure(cropped.path)],
      sent: /name="file"; filename="tea.jpg"\r\nContent-Type: image.jpeg/.test(sent),
    };
  });
  await (await chooser).setFiles({ name: 'my tea.png', mimeType: 'image/png', buffer });
  expect(await picked).toEqual({ picked: ['my tea.jpg', 'image/jpeg', [200, 100], [30, 40]], sent: true });
});

it('tells lost network, refused permissions and kept texts as a phone does', async () => {
  await page.evaluate(async () => {
    const { deviceNetwork, deviceStore, log } = window.phone;
    deviceNetwork.onChange(state => log.push(state));
    await deviceStore.set('user', '{"id":"maya"}');
  });
  await page.context().setOffline(true);
  expect(await waitForLog(1)).toEqual([{ type: 'none', isConnected: false }]);
  await page.context().setOffline(false);

  await page.reload();
  expect(await page.evaluate(() => window.phone.deviceStore.get('user'))).toBe('{"id":"maya"}');

  const checkLocation = () => page.evaluate(() => window.phone.permissions.check('location'));
  expect(await checkLocation()).toBe('denied');
  await page.context().grantPermissions(['geolocation']);
  expect(await checkLocation()).toBe('granted');
});

it('shows a page of its own that talks with the app and reaches nothing of it', async () => {
  await page.evaluate(async () => {
    const webPage = await window.phone.showWebPage(
      `<title>Editor</title>
      <script>
        const look = word => {
          let found = word + document.title;
          try { found += parent.document.title + sessionStorage.length } catch {}
          ReactNativeWebView.postMessage(found);
        };
        window.editor = { look };
        ReactNativeWebView.postMessage('ready');
      </script>`,
    );
    Object.assign(window, { webPage });
  });
  expect(await waitForLog(1)).toEqual(['ready']);
  await page.evaluate(`webPage.call('editor', 'look', 'The ')`);
  expect(await waitForLog(2)).toEqual(['ready', 'The Editor']);
});

it.each([
  { name: 'moves a map under the hand', holdsStill: false, moved: ['moved'] },
  { name: 'scrolls the page over a map that holds still', holdsStill: true, moved: [] },
])('$name', async ({ holdsStill, moved }) => {
  await page.evaluate(still => window.phone.showMap({ holdsStill: still }), holdsStill);
  const map = page.getByTestId('map');
  await map.locator('.leaflet-tile-loaded').first().waitFor();
  await page.evaluate(() => void (window.phone.log.length = 0));
  await map.click();
  await page.mouse.wheel(0, 200);
  await page.waitForTimeout(300);
  expect(await readLog()).toEqual(['pressed', ...moved]);
  expect(await page.evaluate(() => window.scrollY > 0)).toBe(holdsStill);
});
