import { canChangeCountryPicker, getTopUserRole, isAppAdmin, isPageManager, shouldRestrictPostTypes } from './roles';

test('administrators are known by number', () => {
  expect([0, 1, 2, '1', undefined].map(userType => isAppAdmin({ userType }))).toEqual([
    false,
    true,
    true,
    false,
    false,
  ]);
  expect(isAppAdmin(null)).toBe(false);
});

test('the top role is the widest one', () => {
  expect(getTopUserRole(['regionalManager', 'nationalManager'])).toBe('nationalManager');
  expect(getTopUserRole(['expert', 'regionalManager'])).toBe('regionalManager');
  expect(getTopUserRole(['insiders'])).toBeNull();
  expect(getTopUserRole(undefined)).toBeNull();
});

test.each([
  ['an administrator', { userType: 1 }, {}, true],
  ['a regional manager', { roles: ['regionalManager'] }, {}, true],
  ['a national manager', { roles: ['nationalManager'] }, {}, false],
  ["an expert's page", {}, { roles: ['expert'] }, true],
  ['a member', { userType: 0 }, undefined, false],
])('%s can change the country: %p %p', (_who, member, publishAs, expected) => {
  expect(canChangeCountryPicker(member, publishAs)).toBe(expected);
});

test.each([
  ['a member', { userType: 0, totals: { ownedPages: 0 } }, undefined, true],
  ['a member with a page', { totals: { ownedPages: 1 } }, undefined, false],
  ['an administrator', { userType: 2 }, undefined, false],
  ['a national manager', { roles: ['nationalManager'] }, undefined, false],
  ['an expert page', {}, { type: 'page', roles: ['expert'] }, false],
  ['a page of their own', {}, { type: 'page', ownedByYou: true }, false],
  ["someone else's page", {}, { type: 'page' }, true],
  ['no member', null, null, true],
])('%s is kept to the common post types: %p %p', (_who, member, publishAs, expected) => {
  expect(shouldRestrictPostTypes(member, publishAs)).toBe(expected);
});

test('only a page is managed', () => {
  expect(isPageManager({ type: 'user', isOwner: true })).toBe(false);
  expect(isPageManager({ type: 'page', isOwner: true })).toBe(true);
});
