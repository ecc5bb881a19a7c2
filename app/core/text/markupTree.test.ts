import { parseMarkup, type MarkupNode } from './markupTree';

const element = (tag: string, children: MarkupNode[], attributes = {}) => ({ tag, ...attributes, children });

it.each<[string, MarkupNode[]]>([
  ['Tom &amp; <b>Dana</b>', ['Tom & ', element('b', ['Dana'])]],
  ['<p>One<br>two', [element('p', ['One', element('br', []), 'two'])]],
  ['a <mark>marked <i>word</i></mark> b', ['a marked word b']],
  ['<script>alert(1)</script>Hi<style>p{}</style>', ['Hi']],
  ['5 < 6 </b>', ['5 < 6 ']],
])('reads %s', (markup, nodes) => {
  expect(parseMarkup(markup)).toEqual(nodes);
});

it('keeps the words of a text that is made to be too deep to draw', () => {
  const drawn = JSON.stringify(parseMarkup(`${'<b>'.repeat(5000)}Hi${'</b>'.repeat(5000)}`));
  expect(drawn).toContain('["Hi"]');
  expect(drawn.match(/tag/g)).toHaveLength(50);
});

it.each([
  ['https://site.example/a:b', true],
  ['mailto:dana@site.example', true],
  ['user:5f1d', true],
  ['www.site.example/a?b=c:d', true],
  ['javascript:alert(1)', false],
  ['java\tscript:alert(1)', false],
  ['data:text/html,hi', false],
  ['intent:x', false],
])('links to %j: %s', (href, isKept) => {
  const [link] = parseMarkup(`<a href="${href}" onclick="x()">Go</a>`);
  expect(link).toEqual(element('a', ['Go'], isKept ? { href } : {}));
});

it('takes pictures from the web alone', () => {
  expect(parseMarkup('<img src="https://i.example/a.png" onerror="x()"><img src="file:///a">')).toEqual([
    element('img', [], { src: 'https://i.example/a.png' }),
    element('img', []),
  ]);
});
