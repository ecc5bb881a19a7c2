import type { SearchHit } from '@/core/records/search';
import { i18n } from '@/i18n/i18n';

import { getCardDescription, getCardDetails, getCardType, getQuestion } from './describeCard';

const texts = { ...i18n, locale: 'en' };
const now = new Date('2026-07-09T12:00:00');
const community = { id: 'c', name: 'c', destinationPricing: { currencyCode: 'EUR' } };
const viewer = { id: 'me', name: 'Me', community };

beforeAll(() => i18n.init());
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const post = (postType: string, fields: Partial<SearchHit> = {}): SearchHit => ({
  objectID: 'p',
  entityType: 'post',
  postType,
  createdAt: '2026-07-06T12:00:00',
  actor: { name: 'Dana' },
  ...fields,
});
const entity = (entityType: string, fields: Partial<SearchHit> = {}): SearchHit => ({
  objectID: 'e',
  entityType,
  ...fields,
});
const at = (time: string) => ({ startTime: new Date(time).getTime() });

it.each<[SearchHit, type: string, description: string, details: string[]]>([
  [entity('group', { membersCount: 1234, tags: ['legal'] }), 'Group', '1,234 Members', ['Legal']],
  [entity('page', { followers: 1, tags: ['legal', 'family'] }), 'Page', 'Legal', ['1 Follower']],
  [entity('list', { numOfItems: 12, tags: ['unheardOf'] }), 'List', 'Unheard Of', ['12 Items']],
  [entity('event', at('2026-07-19T20:30:00')), 'Event', 'In 10 days', ['19 Jul, 2026 · 20:30']],
  [entity('event', at('2026-07-09T10:00:00')), 'Event', 'Today', ['09 Jul, 2026 · 10:00']],
  [entity('neighborhood'), 'Neighborhood', '', []],
  [
    post('deal', { templateData: { price: 28, offer: { type: 'fixedPrice', value: 19 } } }),
    'Deal',
    '<strikeOpacity>€28</strikeOpacity> €19',
    ['By Dana'],
  ],
  [
    post('realEstate', { postSubType: 'offering', tags: ['sublet'], templateData: { price: 980 } }),
    'Real Estate',
    '3d ago',
    ['€980', 'Sublet'],
  ],
  [post('realEstate', { postSubType: 'offering', tags: ['sublet'] }), 'Real Estate', '3d ago', ['Sublet']],
  [
    post('job', {
      postSubType: 'offering',
      location: { company: 'Lichtung', fullAddress: '1 Main St, Springfield, IL' },
    }),
    'Offering Job',
    '3d ago',
    ['By Lichtung', '1 Main St, Springfield'],
  ],
  [post('job', { postSubType: 'seeking', templateData: { placeName: 'Berlin' } }), 'Seeking Job', '3d ago', ['Berlin']],
  [post('guide', { tags: ['legal'] }), 'Guides', 'Legal', ['By Dana']],
  [post('news', { actor: undefined }), 'News', '', []],
])('describes %j', (hit, type, description, details) => {
  expect(getCardType(texts, hit)).toBe(type);
  expect(getCardDescription(texts, hit, viewer)).toBe(description);
  expect(getCardDetails(texts, hit, viewer)).toEqual(details);
});

it('writes a question without its line breaks', () => {
  expect(getQuestion(post('tipRequest', { description: 'Hello!\n\n  Where is \n the sea?' }))).toBe(
    'Hello! Where is the sea?',
  );
});
