import { produce } from 'immer';

import { changeCopies } from './changeCopies';
import { save, setMark, thanks } from './marks';
import { mergeRecords } from './mergeEntities';

const ann = { id: 'ann', name: 'Ann' };
const ben = { id: 'ben', name: 'Ben' };

describe('a mark on a record', () => {
  it.each([
    ['is set', thanks, true, { liked: false, likes: 1, likers: [ben] }, { liked: true, likes: 2, likers: [ann, ben] }],
    [
      'is taken back',
      thanks,
      false,
      { liked: true, likes: 2, likers: [ann, ben] },
      { liked: false, likes: 1, likers: [ben] },
    ],
    ['counts once', save, true, { saved: true, saves: 1, savers: [ann] }, { saved: true, saves: 1, savers: [ann] }],
    ['makes no list', save, true, { saves: 4 }, { saved: true, saves: 5 }],
    ['never counts below 0', save, false, { saved: true }, { saved: false, saves: 0 }],
  ])('%s', (_, mark, isSet, copy, expected) => {
    setMark(copy, mark, isSet, ann);
    expect(copy).toEqual(expected);
  });
});

describe('a change of loaded copies', () => {
  it('copies nothing but the records that it changes', () => {
    const list = [
      { id: '1', name: 'a' },
      { id: '2', name: 'b' },
      { id: '1', name: 'c' },
    ];
    const changed = produce(list, draft =>
      changeCopies(
        draft,
        ({ id }) => id === '1',
        copy => {
          copy.name = 'new';
        },
      ),
    );
    expect(changed.map(({ name }) => name)).toEqual(['new', 'b', 'new']);
    expect(changed[1]).toBe(list[1]);
    expect(produce(list, draft => changeCopies(draft, ({ id }) => id === '3', jest.fn()))).toBe(list);
  });
});

describe('a record that comes again', () => {
  const stored = { id: 'p', actor: { id: 'ann', name: 'Ann', age: 30 }, likers: [ann, ben], link: { url: 'a' } };

  it.each([
    ['merges nested records', { actor: { id: 'ann', name: 'Anna' } }, { actor: { id: 'ann', name: 'Anna', age: 30 } }],
    ['takes another person whole', { actor: ben }, { actor: ben }],
    ['replaces lists whole', { likers: [{ id: 'cem' }] }, { likers: [{ id: 'cem' }] }],
    ['loses what came without a value', { link: undefined }, { link: undefined }],
  ])('%s', (_, incoming, difference) => {
    expect(mergeRecords<object>(stored, { id: 'p', ...incoming })).toEqual({ ...stored, ...difference });
  });

  it('stays the same object when nothing is new, and shares what is not', () => {
    expect(mergeRecords(stored, structuredClone(stored))).toBe(stored);
    const changed = mergeRecords(stored, { ...structuredClone(stored), link: { url: 'b' } });
    expect(changed.actor).toBe(stored.actor);
    expect(changed.likers).toBe(stored.likers);
  });
});
