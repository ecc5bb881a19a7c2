import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dealOfferTypes, dealRedeemTypes } from '@/core/vocabulary/deals';

import { pageId } from '../pages';
import { at, type Talk } from './row';

/** What the community's businesses offer. What members say of them comes from their reviews. */
// prettier-ignore
export const places: Talk = {
  posts: [
    ['breakfast-deal', at(entityTypes.PAGE, 'shemesh'), postTypes.DEAL, 12, 11, 'Show this at the till. Every day until noon.', { title: 'Breakfast for two', tags: ['breakfast'], hood: 'Mitte', pageId: pageId('shemesh'), media: ['meal'], templateData: { redeemType: dealRedeemTypes.STORE, offer: { type: dealOfferTypes.FIXED_PRICE, value: 19 }, price: 28, startTime: -100, endTime: 500, isVardumExclusive: true }, isFeatured: true }],
    ['book-deal', at(entityTypes.PAGE, 'books'), postTypes.DEAL, 90, 6, 'On everything second-hand.', { title: 'Used books', tags: ['culture'], hood: 'Neukölln', pageId: pageId('books'), media: ['books'], templateData: { redeemType: dealRedeemTypes.ONLINE_AND_STORE, offer: { type: dealOfferTypes.IN_PERCENTAGE, value: 20, couponCode: 'ALEPH20' }, website: 'books.example', startTime: -90, endTime: 60 } }],
    ['wine-deal', at(entityTypes.PAGE, 'grove'), postTypes.DEAL, 95, 4, 'With every bottle.', { title: 'A plate of olives', tags: ['drinks'], hood: 'Friedrichshain', pageId: pageId('grove'), media: ['wine'], templateData: { redeemType: dealRedeemTypes.STORE, offer: { type: dealOfferTypes.FREE }, startTime: -95, endTime: 900 } }],
    ['drawing-deal', at(entityTypes.PAGE, 'studio'), postTypes.DEAL, 99, 8, 'Four Wednesdays, paint included.', { title: 'Drawing class for children', tags: ['forChildren'], hood: 'Kreuzberg', pageId: pageId('studio'), media: ['art'], templateData: { redeemType: dealRedeemTypes.ONLINE, offer: { type: dealOfferTypes.IN_UNITS, value: 15, directLink: 'https://studio-levi.example/class' }, startTime: -99, endTime: 30 } }],
    ['shelf-deal', at(entityTypes.PAGE, 'workshop'), postTypes.DEAL, 45, 7, 'Measured, built and put up, whatever your walls look like.<ul><li>Oak, birch or pine</li><li>Ready within three weeks</li></ul>', { title: 'Shelves made to measure', tags: ['homeServices'], hood: 'Schöneberg', pageId: pageId('workshop'), media: ['furniture', 'tools', 'home'], templateData: { redeemType: dealRedeemTypes.STORE, offer: { type: dealOfferTypes.IN_PERCENTAGE, value: 15 }, phones: [{ number: '+49 30 555 0142' }], startTime: -45, endTime: 700, isVardumExclusive: true } }],
    ['yoga-deal', 'tamar', postTypes.DEAL, 118, 3, 'Ten mornings, one mat, no mirrors.', { title: 'Ten classes for the price of seven', tags: ['fitness'], hood: 'Kreuzberg', pageId: pageId('yoga'), media: ['park wide'], templateData: { redeemType: dealRedeemTypes.ONLINE_AND_STORE, offer: { type: dealOfferTypes.FIXED_PRICE, value: 105, couponCode: 'CANAL' }, price: 150, startTime: -118, endTime: 20 } }],
    ['visa-deal', at(entityTypes.PAGE, 'visa'), postTypes.DEAL, 205, 9, 'Half an hour, all questions, in Hebrew, English or German.', { title: 'First advice on your residence permit', tags: ['legal', 'visa'], hood: 'Schöneberg', pageId: pageId('visa'), media: ['law'], templateData: { redeemType: dealRedeemTypes.ONLINE, offer: { type: dealOfferTypes.FREE, directLink: 'https://visa.example/advice' }, website: 'visa.example', startTime: -205, endTime: 1100, isVardumExclusive: true } }],
    ['closed-menu', at(entityTypes.PAGE, 'shemesh'), postTypes.STATUS_UPDATE, 9.6, 19, 'New on the menu: sabich with fried egg and our own amba. Closed on Monday, we go swimming.', { media: ['meal', 'coffee square'] }],
    ['summer-course', at(entityTypes.PAGE, 'studio'), postTypes.PROMOTION, 105, 4, 'Five mornings outdoors, from the river to the gasworks. For everybody who says “I can’t”.', { title: 'Five mornings outdoors', tags: ['art'], media: ['art wide', 'city'] }],
  ],
  comments: [
    ['breakfast-deal', 'gal', 11, 'For two, or for one who is very hungry?', [['omer', 'We don’t ask.']]],
    ['shelf-deal', 'yonatan', 44, 'Do you also do crooked floors?'],
    ['closed-menu', 'kinneret', 9, 'עמבה!!!'],
    ['closed-menu', 'beni', 8.4, 'See you on Tuesday at eight, at 8:05 at the latest.'],
    ['listitem:breakfast Café Shemesh', 'gal', 100, 'And the red one!'],
    ['review:maya on shemesh', 'omer', 28, 'My grandmother says thank you.'],
  ],
};
