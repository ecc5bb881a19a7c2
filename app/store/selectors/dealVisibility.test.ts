import { selectCanViewDeals } from './dealVisibility';

const member = { userType: 0 } as const;
const pageOwner = { userType: 0, totals: { ownedPages: 2 } } as const;
const admin = { userType: 1 } as const;

test.each([
  ['all', member, false, true],
  ['none', pageOwner, true, false],
  ['none', admin, true, true],
  ['none', admin, false, false],
  [undefined, admin, true, true],
  ['admins', admin, false, true],
  ['admins', pageOwner, false, false],
  ['expertsAndAdmins', pageOwner, false, true],
  ['expertsAndAdmins', admin, false, true],
  ['expertsAndAdmins', member, true, false],
])('deals visible to %s: %j with the flag %s sees them: %s', (dealsVisibleTo, who, canViewDeals, expected) => {
  const nationalityGroup = { id: 'n', name: 'n', featureFlags: { dealsVisibleTo } };
  const user = { id: 'u', ...who, nationalityGroup };
  expect(selectCanViewDeals({ auth: { user, featureFlags: { canViewDeals } } })).toBe(expected);
});

test('nobody signed in sees no deals', () => {
  const auth = { user: null, featureFlags: { canViewDeals: true } };
  expect(selectCanViewDeals({ auth })).toBe(false);
});
