import type { GroupRecord } from '@/core/records/community';
import { i18n } from '@/i18n/i18n';

import { mainActionSheetDefinition, reportActionSheetDefinition } from './groupSheets';

const group: GroupRecord = { id: 'g', name: 'Cooks' };
const rows = { onShare: jest.fn(), onAddMembers: jest.fn(), onEdit: jest.fn(), onDelete: jest.fn() };
const actions = { ...rows, onLeave: jest.fn(), onReport: jest.fn() };

const [member, admin, superAdmin] = [0, 1, 2].map(userType => ({
  canReportBadContent: userType > 0,
  isSuperAdmin: userType === 2,
  canAddToStory: userType === 2,
}));

beforeAll(() => i18n.init());

test.each([
  ['a super admin outside', superAdmin, '4', 'story share addMembers edit delete report'],
  ['an app admin who runs the group', admin, '1', 'share addMembers edit delete report'],
  ['an app admin in the group', admin, '2', 'share addMembers leave report'],
  ['its owner', member, '0', 'share addMembers edit delete'],
  ['a member', member, '2', 'share addMembers leave report'],
  ['whoever waits for approval', member, '3', 'share report'],
  ['whoever is invited', member, '5', 'share report'],
])('the menu of a group for %s', (_, viewer, memberType, ids) => {
  const sheet = mainActionSheetDefinition({ data: group, memberType, ...actions, ...viewer! });
  expect(sheet.options.map(({ id }) => id).join(' ')).toBe(ids);
  expect(sheet.hasCancelButton).toBe(true);
});

test('a report offers the reasons that are asked for, in their own order', () => {
  const sheet = reportActionSheetDefinition({ entityType: 'group', entityId: 'g', reports: [6, 0, 2] })({});
  expect(sheet.options.map(({ text }) => text)).toEqual(['A Scam or Fake', 'Bad Content']);
});
