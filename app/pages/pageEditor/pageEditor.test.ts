import type { PageEditorForm, PageEditorType } from '@/components/shared/PageEditor';

import { mergeSuggestions } from './mergeSuggestions';
import { takeSuggestion } from './pageChoice';
import { findMissing, isClaimNeeded } from './submitRules';

it('names a place once that the community has a page of, and puts pages first', () => {
  const hits = [
    { objectID: 'p1', name: 'Café Shemesh', googlePlaceId: 'g1' },
    { objectID: 'p2', name: 'Shemesh Tours' },
  ];
  const places = ['g2', 'g1', 'g3'].map(place_id => ({ place_id, name: place_id, formatted_address: 'Torstr. 1' }));
  expect(mergeSuggestions(hits, places).map(({ pageId, googlePlaceId }) => pageId ?? googlePlaceId)).toEqual([
    'p1',
    'p2',
    'g2',
    'g3',
  ]);
});

const draft = { isNewPage: true, title: 'Bakery', tags: ['food'], spokenLanguages: ['de'], phoneNumber: '030' };

it('keeps what was filled in when the same is chosen again', () => {
  expect(takeSuggestion({ title: 'Bakery', isNewPage: true }, draft)).toEqual({ isNewPage: true });
});

it.each([
  ['a place', { id: 'g1', googlePlaceId: 'g1', title: 'Bakery' }, draft],
  ['another title', { isNewPage: true, title: 'Bakery 2' }, draft],
  [
    'a new page after a place',
    { isNewPage: true, title: 'Bakery' },
    { ...draft, isNewPage: undefined, googlePlaceId: 'g1' },
  ],
])('begins anew with %s, but for the tags of a list', (_, item, form) => {
  expect({ ...form, ...takeSuggestion(item, form, ['cafes']) }).toEqual(
    expect.objectContaining({
      title: item.title,
      tags: ['cafes'],
      spokenLanguages: undefined,
      phoneNumber: '',
      googlePlaceId: 'googlePlaceId' in item ? 'g1' : undefined,
    }),
  );
});

it.each<[PageEditorType, PageEditorForm, ownedByYou: boolean, missing: string[]]>([
  ['page', { about: ' \n' }, false, ['tags', 'spokenLanguages', 'about']],
  ['page', { tags: ['food'], spokenLanguages: ['de'], about: 'Bread' }, false, []],
  ['recommendation', { tags: [] }, false, ['tags', 'spokenLanguages']],
  ['recommendation', { pageId: 'p1' }, false, []],
  ['recommendation', { pageId: 'p1' }, true, ['spokenLanguages']],
])('a %s of %j (owned: %s) lacks %j', (type, form, ownedByYou, missing) => {
  expect(findMissing(type, form, ownedByYou)).toEqual(missing);
});

it.each([
  ['page', true],
  ['deal', true],
  ['deal_page_creation', true],
  ['recommendation', false],
  ['list_item', false],
] as const)('as a %s, a page that exists has to be claimed: %s', (type, isNeeded) => {
  expect(isClaimNeeded(type, { pageId: 'p1' })).toBe(isNeeded);
  expect(isClaimNeeded(type, { pageId: 'p1', isNewPage: true })).toBe(false);
});
