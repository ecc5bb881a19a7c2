/*
 * Pins down the edge cases of the small helpers in `values`: what counts as empty, what happens
 * exactly at a limit, and what unusable input turns into. Each test calls its helper directly,
 * with no shared state or setup.
 */
import { createElement } from 'react';

import {
  appendQueryParam,
  dropTestIdFromChildren,
  getNewScrollState,
  isNilWithStrings,
  safeJsonParse,
  zerolessToFixed,
} from './values';

test('appendQueryParam appends what has a value, as it is', () => {
  expect(appendQueryParam('/posts', 'page', 2)).toBe('/posts?page=2');
  // The value arrives already encoded; encoding it again would give `a%252Cb`.
  expect(appendQueryParam('/posts?page=2', 'tag', 'a%2Cb')).toBe('/posts?page=2&tag=a%2Cb');
  // 0 is falsy and counts as no value, so the address comes back unchanged.
  expect(appendQueryParam('/posts', 'page', 0)).toBe('/posts');
});

test('getNewScrollState answers only when the layout must change', () => {
  const at = (contentYOffset: number, state: boolean) => getNewScrollState({ contentYOffset, breakpoint: 50, state });
  // Both comparisons are strict: at exactly 50 neither state changes, which keeps the layout from
  // flipping on the limit itself.
  expect([at(100, false), at(100, true), at(50, true), at(50, false), at(10, true), at(10, false)]).toEqual([
    true,
    null,
    null,
    null,
    false,
    null,
  ]);
});

test('zerolessToFixed leaves no zeros behind', () => {
  expect([zerolessToFixed(0), zerolessToFixed(3.14159, 2), zerolessToFixed(2.5, 2), zerolessToFixed(2)]).toEqual([
    null,
    3.14,
    2.5,
    2,
  ]);
  // `Number('')` is 0, so an empty text ends as null just like '0'.
  expect([zerolessToFixed('4.40', 2), zerolessToFixed('0'), zerolessToFixed('')]).toEqual([4.4, null, null]);
});

test('safeJsonParse always answers something to read from', () => {
  // `JSON.parse` throws on a leading byte order mark, so the helper has to strip it first.
  expect(safeJsonParse('\uFEFF{"a":1}')).toEqual({ a: 1 });
  // 'null' parses without an error; it is the `??` in the helper, not its `catch`, that turns it
  // into an empty object.
  for (const text of [undefined, '', '{"a":', 'null']) expect(safeJsonParse(text)).toEqual({});
});

test('isNilWithStrings knows the words for nothing', () => {
  // An empty text and 0 are real values here, unlike in `appendQueryParam`.
  expect([null, undefined, 'null', 'undefined', '', 0].map(isNilWithStrings)).toEqual([
    true,
    true,
    true,
    true,
    false,
    false,
  ]);
});

test('dropTestIdFromChildren changes only the children that have one', () => {
  // `Children.map` hands back null or undefined children as they are, so its type needs the
  // fallback before destructuring.
  const [named, plain, text] =
    dropTestIdFromChildren([
      createElement('a', { key: 1, testID: 'row', title: 'x' } as object),
      createElement('b', { key: 2 }),
      'text',
    ]) ?? [];
  // The identifier is replaced by a random number as text, not removed, while the other props
  // stay. Keys are left out of the comparison because `Children.map` rewrites them.
  expect(named).toMatchObject({ type: 'a', props: { title: 'x', testID: expect.stringMatching(/^0\.\d+/) } });
  expect(plain).toMatchObject({ type: 'b', props: {} });
  expect(text).toBe('text');
});
