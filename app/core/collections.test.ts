import {
  arrayToStringByKey,
  differenceObject,
  getKeyByValue,
  intersectList,
  isArraysContainsTheSameElements,
} from './collections';

const [x1, x2, x3] = [{ id: 'x1' }, { id: 'x2' }, { id: 'x3' }];

describe('intersectList', () => {
  it.each([
    ['an overlapping page', [x1, x2], [x2, x3], [x1, x2, x3]],
    ['no page so far', [], [x3], [x3]],
    ['nothing loaded', undefined, [x3], [x3]],
    ['nothing new', [x1], null, [x1]],
    ['plain ids', ['a', 'b'], ['b', 'c'], ['a', 'b', 'c']],
    [
      'mixed entries, which are known by their entity',
      [{ entityId: 'e1', id: 'row1' }],
      [{ entityId: 'e1', id: 'row7' }, { entityId: 'e2' }],
      [{ entityId: 'e1', id: 'row1' }, { entityId: 'e2' }],
    ],
    ['elements without any id', [{ name: 'a' }], [{ name: 'b' }], [{ name: 'a' }, { name: 'b' }]],
  ])('takes %s', (_case, loaded, next, expected) => {
    expect(intersectList<unknown>(loaded, next)).toEqual(expected);
  });
});

describe('differenceObject', () => {
  it.each([
    [{ a: 1, b: 2 }, { a: 1, b: 3, c: 4 }, { b: 2 }],
    [{ a: { b: 1, c: 2 } }, { a: { b: 1, c: 3 } }, { a: { c: 2 } }],
    [{ a: { b: 1 } }, { a: null }, { a: { b: 1 } }],
    [{ at: new Date(5) }, { at: new Date(7) }, { at: new Date(5) }],
    [['x', 'y'], ['z', 'y'], ['x']],
    [{ a: [1] }, { a: [1] }, {}],
  ])('tells what %j has and %j has not', (a, b, expected) => {
    expect(differenceObject(a, b)).toEqual(expected);
  });
});

test('finds keys, joins fields and compares lists as sets', () => {
  expect(getKeyByValue({ a: 1, b: 2, c: 2 }, 2)).toBe('b');
  expect(getKeyByValue({ a: 1 }, '1')).toBeUndefined();
  expect(arrayToStringByKey({ array: [{ text: 'a' }, { text: 'b' }], key: 'text' })).toBe('ab');
  expect(isArraysContainsTheSameElements([1, 2, 2], [2, 1])).toBe(true);
  expect(isArraysContainsTheSameElements([1, 2], [1])).toBe(false);
});
