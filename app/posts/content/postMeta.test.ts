import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { getPostMeta, type PostKind } from './postMeta';

const open = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
const texts = { ...i18n, locale: 'en' };

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const board = 'CityResults';

test.each<[PostKind, string | undefined]>([
  [{ contentType: 'giveAndTake', postSubType: 'offering', tags: ['free'] }, 'For Free'],
  [{ contentType: 'giveAndTake', postSubType: 'offering', tags: [] }, 'Buy/Sell'],
  [{ contentType: 'giveAndTake', postSubType: 'seeking' }, 'Looking To Buy'],
  [{ contentType: 'realEstate', postSubType: 'seeking', tags: ['sublet'] }, 'Seeking Sublet'],
  [{ contentType: 'realEstate', postSubType: 'seeking', tags: ['castle'] }, 'Real Estate'],
  [{ contentType: 'group', privacyType: '1' }, 'Private Group'],
  [{ contentType: 'group' }, 'Public Group'],
  [{ contentType: 'statusUpdate' }, undefined],
  [{ contentType: 'deal' }, undefined],
  [{ contentType: 'event' }, undefined],
])('%j is titled %s', (kind, title) => expect(getPostMeta(kind, texts)?.title).toBe(title));

test.each<[PostKind, ...unknown[]]>([
  [
    { contentType: 'job', postSubType: 'offering', tags: ['tech'] },
    board,
    { postType: 'job', initialTab: 'offering', chosenFilter: ['tech'] },
  ],
  [{ contentType: 'recommendation' }, board, { postType: 'recommendation' }],
  [{ contentType: 'guide', tags: ['legal'] }, 'PostListsView', { postType: 'guide', selectedTheme: ['legal'] }],
  [
    { contentType: 'groupAnnouncement', context: { id: 'g' } },
    board,
    { postType: 'groupAnnouncement', contextId: 'g' },
  ],
  [{ contentType: 'tipRequest' }, board, { postType: 'tipRequest' }],
  [{ contentType: 'group', tags: ['food'] }, 'Groups', { tags: ['food'] }, { tabReset: true }],
])('%j opens %s', (kind, ...opened) => {
  getPostMeta(kind, texts)?.open?.();
  expect(open.mock.calls).toEqual([opened]);
});

test('whoever came from a board goes back to it', () => {
  getPostMeta({ contentType: 'job', postSubType: 'offering', origin: board }, texts)?.open?.();
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();
});
