import { layOutChips } from './chipLines';

// Three chips of 100 make a line. Those above 1000 are active, without the thousand.
it.each([
  ['one line', [100, 100, 100], [0, 1, 2], 1],
  ['two lines', [100, 100, 100, 100, 100, 100], [0, 1, 2, 3, 4, 5], 2],
  ['the chip "more" after the last that fits', [100, 100, 100, 100, 100, 110], [0, 1, 2, 3, 4], 2],
  ['the chip "more" in place of the last that fits', [100, 100, 100, 100, 190, 100], [0, 1, 2, 3], 2],
  ['a chip as wide as the line', [320, 320, 50], [0], 2],
  ['active chips, before all others', [100, 100, 100, 100, 100, 100, 1190], [0, 1, 2, 6], 2],
  ['all active chips, on more lines than two', [100, 1190, 1190, 1190, 100], [1, 2, 3], 3],
])('finds room for %s', (_, widths, places, lines) => {
  const chips = widths.map((width, place) => ({ place, width: width % 1000, isActive: width > 1000 }));
  const laidOut = layOutChips({ chips, more: 80, room: 320 });
  expect(laidOut.shown.map(({ place }) => place)).toEqual(places);
  expect(laidOut.lines).toBe(lines);
});
