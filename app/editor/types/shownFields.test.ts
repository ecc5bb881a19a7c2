import { getShownMedia } from './shownFields';

const video = { type: 'video', url: 'v' } as const;
const picture = { type: 'image', url: 'a' } as const;
const attached = [video, picture, { ...picture, url: 'b' }];

test.each([
  ['statusUpdate', attached],
  ['guide', [video]],
  ['list', [picture]],
  ['job', []],
])('of what was attached, a %s shows what it has room for', (type, shown) => {
  expect(getShownMedia(attached, type)).toEqual(shown);
});
