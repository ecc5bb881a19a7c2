import { canReadGroup, isGroupAdmin, isGroupManager, isGroupMember, isInsider, isOutsider } from './groupRoles';
import { userTypes } from './vocabulary/members';

const superAdmin = { userType: userTypes.SUPER_ADMIN };

const questions = { isGroupManager, isGroupMember, isInsider, isOutsider, isGroupAdmin };

it.each([
  ['0', ['isGroupManager', 'isGroupMember', 'isInsider', 'isGroupAdmin']],
  ['1', ['isGroupManager', 'isGroupMember', 'isInsider', 'isGroupAdmin']],
  ['2', ['isGroupMember', 'isInsider']],
  ['3', ['isOutsider']],
  ['4', ['isOutsider']],
  ['5', ['isOutsider']],
])('the role "%s" means %j', (role, expected) => {
  const held = Object.entries(questions).filter(([, holds]) => holds(role));
  expect(held.map(([name]) => name)).toEqual(expected);
  expect(isGroupAdmin(role, superAdmin)).toBe(true);
});

it.each([
  ['0', '4', undefined, true],
  ['1', '2', undefined, true],
  ['1', '3', undefined, false],
  ['1', '5', superAdmin, true],
] as const)('privacy "%s", role "%s", %j: may read is %j', (privacyType, memberType, member, expected) => {
  expect(canReadGroup({ id: 'g', name: 'Hikers', privacyType, memberType }, member)).toBe(expected);
});
