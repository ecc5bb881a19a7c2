import { editorMentionsConvertor, sanitizeRichText, sanitizeText } from './richText';
import { keepTyped } from './richTextTags';

const mention = (id: string, name: string) =>
  `<span class="mention" data-index="0" data-denotation-char="@" data-id="${id}" data-value="${name}" data-entity-type="user">` +
  `\uFEFF<span contenteditable="false"><span class="ql-mention-denotation-char">@</span>${name}</span>\uFEFF</span>`;

// As a stored text is handed to the editor.
const spacedMention = `<span class="mention" data-index="1" data-denotation-char="@" data-id="u2" data-value="דנה" data-entity-type="page">
        <span contenteditable="false">
          <span class="ql-mention-denotation-char">@</span>
          דנה
        </span>
      </span>`;

test('mention elements become tokens, however the editor spaces them', () => {
  const text = `<p>Hi ${mention('u1', 'John > Jane')} and ${spacedMention}!</p>`;
  expect(editorMentionsConvertor(text)).toBe('<p>Hi @user:u1 and @page:u2!</p>');
  expect(editorMentionsConvertor(text, true)).toBe('<p>Hi @user:u1:John > Jane and @page:u2:דנה!</p>');
});

test.each([
  '<span class="mention">@John</span>',
  '<span data-denotation-char="@" data-id="u1"><b>no mention</b></span>',
  '<p><span data-denotation-char="@" data-id="u1">@John</p> and what follows it',
])('%s is no mention', text => {
  expect(editorMentionsConvertor(text)).toBe(text);
});

test('what was typed stays beside a mention whose name holds a bracket', () => {
  const text = `1 < 2, says ${mention('u1', 'We <3 Berlin')}`;
  expect(editorMentionsConvertor(keepTyped(text))).toBe('1 &lt; 2, says @user:u1');
});

test('the name of a mention reads as it was written', () => {
  const text = mention('u1', 'Tom &amp; &quot;Jerry&quot;');
  expect(editorMentionsConvertor(text, true)).toBe('@user:u1:Tom & "Jerry"');
});

test.each(['<span data-denotation-char=', '<span data-denotation-char="', '<span data-denotation-char="@">'])(
  'a text full of %j holds nothing up',
  piece => {
    const text = piece.repeat(2000);
    const start = performance.now();
    sanitizeRichText({ text });
    keepTyped(text);
    expect(performance.now() - start).toBeLessThan(1000);
  },
);

test('a rich text is stripped to lines, or kept to the allowed tags', () => {
  const text = '<p>a</p><p onclick="x()">b<script>alert(1)</script></p>';
  expect(sanitizeRichText({ text })).toBe('a\r\nb');
  expect(sanitizeRichText({ text, shouldStripRichtext: false })).toBe('<p>a</p><p>b</p>');
  expect(sanitizeRichText({ text: 'a<br>b<br/>c' })).toBe('a\r\nb\r\nc');
  expect(sanitizeRichText({ text: undefined })).toBe('');
});

test.each([
  ['<a href="https://app.example/?a=1" onclick="x()">a</a>', '<a href="https://app.example/?a=1">a</a>'],
  ['<a href="vardum://post/1">a</a>', '<a href="vardum://post/1">a</a>'],
  ['<a href="java&#10;script:alert(1)">a</a>', '<a>a</a>'],
  ['<a href="tel:123">a</a>', '<a>a</a>'],
  ['<img src="data:image/svg+xml,x">', '<img />'],
  ['<iframe src="https://app.example">a</iframe><i>b</i>', 'ab'],
])('%s is kept as %s', (text, expected) => {
  expect(sanitizeRichText({ text, shouldStripRichtext: false })).toBe(expected);
});

test('without allowed tags only the words stay', () => {
  expect(sanitizeText({ text: '<h1>50% & <b>מבצע</b></h1>' })).toBe('50% &amp; מבצע');
});
