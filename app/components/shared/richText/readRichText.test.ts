import type { MarkupNode } from '@/core/text/markupTree';

import { joinBlocks, readRichText } from './readRichText';
import { enrichTextWithQuillMentions } from '../mentions/mentionTokens';

const ann = { id: '5f1d5f1d5f1d5f1d5f1d5f1d', name: 'Ann Lee' };
const mentions = [{ entityType: 'user', entity: ann }];

/** An empty line holds a character without width. */
const textOf = (nodes: MarkupNode[]): string =>
  nodes
    .map(node => (typeof node === 'string' ? node : node.tag === 'br' ? '\n' : textOf(node.children)))
    .join('')
    .replaceAll('\u200B', '');

/** The lines of a text as it flows. */
const linesOf = (markup: string) => textOf(joinBlocks(readRichText(markup))).split('\n');

const bullet = '\u00A0\u00A0\u00A0\u00A0•\u00A0';
const number = (position: number) => `\u00A0\u00A0\u00A0\u00A0${position}.\u00A0`;

it.each([
  ['5 < 6 <3 <scripts>', ['5 < 6 <3 <scripts>']],
  ['if a <b then <b>c</b>, or a <p', ['if a <b then c, or a <p']],
  ['Tom &amp; Ann, a?b=1&section=2', ['Tom & Ann, a?b=1&section=2']],
  ['<script>alert(1)</script>', ['<script>alert(1)</script>']],
  ['one\r\ntwo\n', ['one', 'two']],
  ['one\n\ntwo\n\n', ['one', '', 'two', '']],
  ['<p>one</p><p><br></p><p>two<br>three</p>', ['one', '', 'two', 'three']],
  ['<p>one</p>\n<p></p>\n<p>two</p>', ['one', 'two']],
  ['<p><p>one</p>\n</p>', ['one']],
  ['one<br/><h2>two</h2>three', ['one', 'two', 'three']],
  [
    'Buy<ul>\n<li>rice<ol><li>white</li></ol></li>\n<li>salt</li></ul>',
    ['Buy', `${bullet}rice`, `${number(1)}white`, `${bullet}salt`],
  ],
  ['<img src="https://a.example/b.png">See<blockquote>Said</blockquote>', ['See']],
  ['<span><div>one</div></span><b>two</b>', ['one', 'two']],
  [enrichTextWithQuillMentions({ text: `Ask @user:${ann.id}, or wait`, mentions }), ['Ask @Ann Lee, or wait']],
])('reads the lines of %j', (markup, lines) => {
  expect(linesOf(markup)).toEqual(lines);
});

it('finds nothing in a text without content', () => {
  expect(
    ['', '<p></p>', '<ul><li></li></ul>', '<img src="file:///a">'].flatMap(markup => readRichText(markup)),
  ).toEqual([]);
});

it('keeps what flowing lines leave out', () => {
  const uri = 'https://a.example/b.png';
  const credited = `<blockquote class="unsplash"><img src="${uri}"></blockquote>`;
  expect(readRichText(`${credited}<h3>Hi</h3>`)).toEqual([
    { type: 'quote', class: 'unsplash', blocks: [{ type: 'picture', uri }] },
    { type: 'text', heading: 'h3', nodes: ['Hi'] },
  ]);
});

it('shortens the addresses that links show', () => {
  const address = `https://www.site.example/${'a'.repeat(30)}`;
  const markup = `<a href="x"><b>${address}</b></a> ${address}`;
  const [shortened, whole] = [true, false].map(withShortAddresses =>
    textOf(joinBlocks(readRichText(markup, { withShortAddresses }))),
  );
  expect(shortened).toBe(`site.example/${'a'.repeat(24)}… ${address}`);
  expect(whole).toBe(`${address} ${address}`);
});
