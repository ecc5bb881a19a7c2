import * as atoms from './atoms';
import * as composites from './composites';

it('offers each piece under one name, in one of the two', () => {
  expect(Object.keys(atoms).filter(name => name in composites)).toEqual([]);
  const pieces = Object.entries({ ...atoms, ...composites });
  expect(pieces.filter(([, piece]) => piece === undefined)).toEqual([]);
});
