import type { Mention } from '@/core/records/search';

import {
  enrichInputTextWithMentionsList,
  getMentionText,
  getTextWithoutMentions,
  getTrimmedTextWithMentionEntities,
  getTrimmedTextWithMentionLinks,
  getUpdatedMentionListAfterMentionAdd,
  getUpdatedMentionsListAfterTextChange,
  isCursorOnMention,
} from './mentionRanges';

jest.mock('@/telemetry/log/Logger');
jest.mock('@/shell/session/linkUtils', () => ({
  getVardumWebLink: ({ entityType, entityId }: Record<string, string>) =>
    `https://site.example/${entityType}/${entityId}`,
}));

const id = '5f1d5f1d5f1d5f1d5f1d5f1d';
const user = (name: string) => ({ objectID: id, name, entityType: 'user' });

/** The text with its names marked as "<...>" and its cursor as "|", as the tests below read and write it. */
function parse(marked: string) {
  const mentions: Mention[] = [];
  let text = '';
  let cursorPosition = 0;
  for (const [piece] of marked.matchAll(/<[^>]*>|\||[^<|]+/g)) {
    const name = piece.startsWith('<') ? piece.slice(1, -1) : '';
    if (piece === '|') {
      cursorPosition = text.length;
      continue;
    }
    if (name) mentions.push({ entity: user(name), startIndex: text.length, endIndex: text.length + name.length });
    text += name || piece;
  }
  return { text, mentions, cursorPosition };
}

const mark = (text: string, mentions: Mention[]) =>
  mentions.reduceRight(
    (marked, { startIndex = 0, endIndex = 0 }) =>
      `${marked.slice(0, startIndex)}<${marked.slice(startIndex, endIndex)}>${marked.slice(endIndex)}`,
    text,
  );

const cursorAt = (position: number) => ({ start: position, end: position });

describe('after a change of the text', () => {
  /** Replaces what is selected, as a text field does. */
  function change(marked: string, start: number, end: number, written = '') {
    const { text: oldText, mentions } = parse(marked);
    const { newMentions, changedText, cursorPosition } = getUpdatedMentionsListAfterTextChange({
      oldText,
      newText: oldText.slice(0, start) + written + oldText.slice(end),
      selectionBeforeChange: { start, end },
      selectionAfterChange: cursorAt(start + written.length),
      mentions,
    });
    const text = mark(changedText, newMentions);
    return `${text}|${cursorPosition}`;
  }

  it.each<[string, string, [number, number, string?], string]>([
    ['a letter before the name moves it', 'hi <John> ', [0, 0, 'x'], 'xhi <John> |1'],
    ['also the same letter right before it', 'hi <John> ', [3, 3, 'J'], 'hi J<John> |4'],
    ['a letter right after it leaves it', 'hi <John> ', [7, 7, 'n'], 'hi <John>n |8'],
    ['so does one further on', 'hi <John> ', [8, 8, 'x'], 'hi <John> x|9'],
    ['a letter inside it makes it plain words', 'hi <John> ', [5, 5, 'x'], 'hi Joxhn |6'],
    ['without its first letter it is gone', 'hi <John> ', [3, 4], 'hi  |3'],
    ['without its last letter too', 'hi <John> ', [6, 7], 'hi  |3'],
    ['one of two equal letters is enough', '<Anna> and <Bob>', [1, 2], ' and <Bob>|0'],
    ['deleting words with a part of a name deletes both', 'well hi <John> there', [5, 10], 'well  there|5'],
    ['and both names at the ends of a selection', 'a <John> b <Dana> c <Noa>', [5, 10], 'a  c <Noa>|2'],
    ['what is written over them stays', 'a <John> b <Dana> c', [5, 10, 'xy'], 'a xy c|4'],
    ['nothing is left of a text deleted whole', 'hi <John>', [0, 7], '|0'],
    ['names keep their place after emoji', '👩‍👩‍👧 <דנה> ', [0, 0, '😀'], '😀👩‍👩‍👧 <דנה> |2'],
    ['and among letters without blanks', '東京で<田中>と会う', [0, 2, '大阪'], '大阪で<田中>と会う|2'],
  ])('%s', (_rule, text, [start, end, written], expected) => {
    expect(change(text, start, end, written)).toBe(expected);
  });
});

it('trusts the text more than a cursor that is told too early', () => {
  const { text: oldText, mentions } = parse('hi <John> ');
  const { changedText, newMentions } = getUpdatedMentionsListAfterTextChange({
    oldText,
    newText: `${oldText}there`,
    selectionBeforeChange: cursorAt(0),
    selectionAfterChange: cursorAt(0),
    mentions,
  });
  expect(mark(changedText, newMentions)).toBe('hi <John> there');
});

describe('a chosen mention', () => {
  function choose(marked: string, name: string, options: { isReplyMention?: boolean; isWithBrackets?: boolean } = {}) {
    const { isWithBrackets = false, ...mention } = options;
    const { text, mentions, cursorPosition } = parse(marked);
    const { changedText, newMentionsList } = getUpdatedMentionListAfterMentionAdd({
      mentions: [...mentions, { entity: user(name), ...mention }],
      text,
      cursorPosition,
      isWithBrackets,
    });
    return mark(changedText, newMentionsList);
  }

  it.each([
    ['@jo|', ' <John> '],
    ['hi @jo|', 'hi <John> '],
    ['<Dana> and @jo| are here', '<Dana> and <John>  are here'],
    ['@jo|, <Dana>', ' <John> , <Dana>'],
    ['@to <Dana> jo|', ' <John> '],
  ])('takes the place of what was typed: %s', (typed, expected) => {
    expect(choose(typed, 'John')).toBe(expected);
  });

  it('may stand in brackets, which belong to it', () => {
    expect(choose('hi @jo|', 'John', { isWithBrackets: true })).toBe('hi <[John]> ');
  });

  it('begins a reply, whatever was written before', () => {
    expect(choose('hi <Dana>, @x|', 'John', { isReplyMention: true })).toBe(' <John> ');
  });
});

it.each([
  ['hi @john smith', 'john smith'],
  ['@דנה', 'דנה'],
  ['first line\n@da', 'da'],
  [`@${'x'.repeat(30)}`, 'x'.repeat(30)],
  [`@${'x'.repeat(31)}`, undefined],
  ['mail@host', undefined],
  ['hi @', undefined],
  ['', undefined],
])('%j asks for %j', (text, query) => {
  expect(getMentionText(text)).toBe(query);
});

it('tells whether the cursor touches a name', () => {
  const { mentions } = parse('hi <John> ');
  expect([2, 3, 7, 8].map(position => isCursorOnMention(cursorAt(position), mentions))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

it('stores tokens for names, and reads them back', () => {
  const { text, mentions } = parse('  hi <John> and <דנה>! ');
  const stored = getTrimmedTextWithMentionEntities(text, mentions);
  expect(stored).toBe(`hi @user:${id} and @user:${id}!`);

  const other = { entityType: 'post', entity: { id: id.replaceAll('5', '6'), name: 'Visa guide' } };
  const edited = enrichInputTextWithMentionsList({
    text: `${stored} @post:${other.entity.id}`,
    mentions: [{ entityType: 'user', entity: { id, name: 'John' } }, other],
    isWithBrackets: true,
  });
  expect(mark(edited.text, edited.mentionsList)).toBe('hi <[John]> and <[John]>! <[Visa guide]>');
  expect(edited.mentionsList[2]?.entity.entityType).toBe('post');
  expect(getTrimmedTextWithMentionEntities(edited.text, edited.mentionsList)).toBe(
    `${stored} @post:${other.entity.id}`,
  );
});

it('leaves the token of an unknown entity, so that an edit loses nothing', () => {
  const text = `hi @user:${id}`;
  expect(enrichInputTextWithMentionsList({ text, mentions: [] })).toEqual({ text, mentionsList: [] });
});

it('links names in chat messages', () => {
  const { text, mentions } = parse('ask <A&B> ');
  expect(getTrimmedTextWithMentionLinks(text, mentions)).toBe(
    `ask <b><a href=https://site.example/user/${id}>A&amp;B</a></b>`,
  );
  expect(getTextWithoutMentions(text, mentions)).toBe('ask A&B');
});
