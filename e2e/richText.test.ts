import type { Page } from 'playwright-core';

import { enrichTextWithQuillMentions } from '@/components/shared/mentions/mentionTokens';
import { sanitizeRichText } from '@/core/text/richText';

import { press, pressPart, tap } from './hands';
import type { OpenBuild } from './openApp';
import { openMembers, type Members } from './openMembers';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  ({ app, page } = await openMembers());
});
afterAll(() => app.close());

/** With what the screen has handed back, and whether a text has run in its editor. */
declare const globalThis: Members & { saved?: [content: string | null, plainText: string]; hasRun?: boolean };

const frame = () => page.getByTestId('richTextEditorWebView').frameLocator('iframe');

async function openEditor(params: object = {}) {
  await page.evaluate(given => {
    delete globalThis.saved;
    const onSubmit = (...saved: [string | null, string]) => (globalThis.saved = saved);
    globalThis.navigationService.navigate('RichTextEditor', { ...given, onSubmit });
  }, params);
  // It takes the keyboard when it is ready.
  await frame().locator('#editor > :focus').waitFor();
}

const save = () => pressPart(page, 'richTextEditorSubmit');

/** As the text is sent. */
async function getSent() {
  await page.waitForFunction(() => globalThis.saved);
  const [content = null, plainText = ''] = await page.evaluate(() => globalThis.saved ?? []);
  return [content && sanitizeRichText({ text: content, shouldStripRichtext: false }), plainText];
}

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const mentions = [{ entityType: 'user', entity: { id, name: 'Tom "& <b>Co' } }];

it('keeps a stored text as it is, and of what could run only the words', async () => {
  const stored =
    `<h2>First days</h2><p>Ask @user:${id}, or <a href="https://site.example/a" target="_blank">read</a> <em>this</em></p>` +
    '<p><br /></p><ul><li>passport<ol><li>copies</li></ol></li><li><u>photo</u></li></ul><ol><li>wait</li></ol>';
  const harmful = '<img src="x" onerror="parent.postMessage(1, \'*\')"><script>parent.postMessage(1, "*")</script>';
  await page.evaluate(() => addEventListener('message', ({ data }) => (globalThis.hasRun ||= data === 1)));
  await openEditor({ text: enrichTextWithQuillMentions({ text: stored + harmful, mentions }) });
  await save();
  const words = '<p>&lt;script&gt;parent.postMessage(1, "*")&lt;/script&gt;</p>';
  expect(await getSent()).toEqual([
    stored + words,
    expect.stringMatching(/^First days\nAsk , or read this\n\npassport/),
  ]);
  expect(await page.evaluate(() => globalThis.hasRun)).toBe(false);
});

it('leaves at once while nothing has changed, and asks before what was written is lost', async () => {
  const goBack = () => tap(page.getByRole('button', { name: 'Back' }).last());
  const isOpen = () => page.getByTestId('richTextEditorWebView').isVisible();
  await openEditor({ text: '<p>Take a number.</p>' });
  await goBack();
  await page.getByTestId('richTextEditorWebView').waitFor({ state: 'detached' });

  await openEditor({ text: '<p>Take a number.</p>' });
  await page.keyboard.type(' And wait');
  await goBack();
  await press(page, 'Keep');
  expect(await isOpen()).toBe(true);
  await save();
  expect(await getSent()).toEqual(['<p>Take a number. And wait</p>', 'Take a number. And wait']);
});

/** As phones' keyboards write: the word isn't finished before something else is pressed. */
async function compose(word: string) {
  const keyboard = await page.context().newCDPSession(page);
  const { length } = word;
  await keyboard.send('Input.imeSetComposition', { text: word, selectionStart: length, selectionEnd: length });
}

/** The next key would overtake it on the way to the editor's page. */
async function format(name: string) {
  const button = page.getByRole('button', { name, exact: true });
  await tap(button);
  await button.and(page.locator('[aria-pressed=true]')).waitFor();
}

it('formats, mentions and saves words that the keyboard has not finished', async () => {
  await openEditor({ maxCharsCount: 100 });
  await page.keyboard.type('Wine');
  await format('H2');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Go to @');
  for (const letters of ['g', 'gr', 'gro']) await compose(letters);
  await tap(page.getByText('The Grove, wine and small plates').last());
  await frame().locator('.mention').waitFor();
  await format('Bold');
  await compose('today');
  await save();
  expect(await getSent()).toEqual([
    expect.stringMatching(/^<h2>Wine<\/h2><p>Go to @page:\w{24} <strong>today<\/strong><\/p>$/),
    'Wine\nGo to  today',
  ]);
});

it('deletes a mention whole when a phone deletes the invisible character beside it', async () => {
  await openEditor({ text: enrichTextWithQuillMentions({ text: `<p>Hi @user:${id}</p>`, mentions }) });
  await frame()
    .locator('.mention')
    .evaluate(mention => mention.lastChild?.remove());
  await frame().locator('.mention').waitFor({ state: 'detached' });
  await save();
  expect(await getSent()).toEqual(['<p>Hi </p>', 'Hi']);
});

it('refuses a text that is too short, takes no letter too many, and lets an empty one pass', async () => {
  await openEditor({ minCharsCount: 4, maxCharsCount: 6 });
  await page.keyboard.type('abc');
  await save();
  await page.getByText('Please write at least 4 chars').waitFor();
  await frame().locator('#editor > *').focus();
  await page.keyboard.type('d');
  for (const word of ['e', 'ef', 'efg', 'efgh']) await compose(word);
  await page.getByText('6/6').waitFor();
  await page.getByText('Please write at least 4 chars').waitFor({ state: 'detached' });
  expect(await frame().locator('#editor').innerText()).toBe('abcdef');

  for (let letters = 6; letters > 0; letters -= 1) await page.keyboard.press('Backspace');
  await page.getByText('0/6').waitFor();
  await save();
  expect(await getSent()).toEqual([null, '']);
});
