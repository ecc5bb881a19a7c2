import { layOutChips } from './chipLines';

// Three chips of 100 make a line.
it.each([
  ['one line', [100, 100, 100], { shown: 3, lines: 1 }],
  ['two lines', [100, 100, 100, 100, 100, 100], { shown: 6, lines: 2 }],
  ['the chip "more" after the last that fits', [100, 100, 100, 100, 100, 110], { shown: 5, lines: 2 }],
  ['the chip "more" in place of the last that fits', [100, 100, 100, 100, 190, 100], { shown: 4, lines: 2 }],
  ['a chip as wide as the line', [320, 320, 50], { shown: 1, lines: 2 }],
])('finds room for %s', (_, widths, expected) => {
  expect(layOutChips({ widths, more: 80, room: 320 })).toEqual(expected);
});
