import { editorMentionsConvertor } from '@/core/text/richText';

import { enrichText, enrichTextWithQuillMentions, removeMentions } from './mentionTokens';

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const mentions = [{ entity: { id, name: 'Tom & <b>Co' } }];
const name = 'Tom &amp; &lt;b&gt;Co';

it.each([
  [{ text: `Hi @page:${id}!`, mentions }, `<p>Hi <b><a href="page:${id}">${name}</a></b>!</p>`],
  [{ text: `Hi @page:${id}!`, mentions, withoutLinks: true }, `Hi ${name}!`],
  [{ text: `Hi @user:${id.replaceAll('1', '2')}!`, mentions }, '<p>Hi !</p>'],
  [{ text: `Hi @User:${id}`, mentions }, `Hi @User:${id}`],
  [{ text: `Hi @user:${id}` }, `Hi @user:${id}`],
  [{ text: 'Nothing to see' }, 'Nothing to see'],
  [{}, '<p></p>'],
])('%j', (options, markup) => {
  expect(enrichText(options)).toBe(markup);
});

it('links web addresses', () => {
  expect(enrichText({ text: 'See www.site.org' })).toMatch(/^<p>See <a href="http:\/\/www\.site\.org"/);
});

it('gives the rich-text editor elements of its own, which become tokens again', () => {
  const text = `<p>Hi @page:${id}, @PAGE:${id} and @user:${id}</p>`;
  const edited = enrichTextWithQuillMentions({
    text,
    mentions: [{ entityType: 'page', entity: { id, name: '"><b>' } }],
  });
  expect(edited).toContain('data-value="&quot;&gt;&lt;b&gt;"');
  expect(editorMentionsConvertor(edited)).toBe(`<p>Hi @page:${id}, @page:${id} and @user:${id}</p>`);
});

it('leaves mentions out', () => {
  expect(removeMentions({ text: `Hi @page:${id}!` })).toBe('Hi !');
});
