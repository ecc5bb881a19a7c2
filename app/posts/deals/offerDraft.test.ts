import { isOfferValid, takeAmount } from './offerDraft';

test.each([
  ['inPercentage', '99.99', '99.99'],
  ['inPercentage', '100', '100'],
  ['inPercentage', '100.01', undefined],
  ['inUnits', '100.01', '100.01'],
  ['inUnits', '12,5', '12.5'],
  ['inUnits', '12.345', undefined],
  ['inUnits', '5.', '5.'],
  ['inUnits', '.', undefined],
  ['fixedPrice', '', ''],
])('%s takes %j as %j', (type, typed, taken) => expect(takeAmount(typed, type)).toBe(taken));

test.each([
  [{}, false],
  [{ type: 'free' }, true],
  [{ type: 'inPercentage' }, false],
  [{ type: 'inUnits', value: '' }, false],
  [{ type: 'inUnits', value: '0' }, true],
  [{ type: 'inPercentage', value: 20 }, true],
  [{ type: 'fixedPrice', value: '19.5', oldValue: 28 }, true],
  [{ type: 'fixedPrice', value: '28', oldValue: '28' }, false],
  [{ type: 'fixedPrice', value: '9', oldValue: '28' }, true],
  [{ type: 'fixedPrice', value: '19' }, false],
  [{ type: 'fixedPrice', value: '', oldValue: '28' }, false],
])('%j is an offer: %s', (draft, expected) => expect(isOfferValid(draft)).toBe(expected));
