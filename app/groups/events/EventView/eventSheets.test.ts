import type { EventRecord } from '@/core/records/community';
import { reportTypes } from '@/core/vocabulary/content';
import { eventPrivacyTypes } from '@/core/vocabulary/events';
import { i18n } from '@/i18n/i18n';

import { mainActionSheetDefinition, reportActionSheetDefinition } from './eventSheets';

const event: EventRecord = { id: 'e', name: 'Picnic' };
const act = jest.fn();
const actions = { onEdit: act, onShare: act, onDelete: act, onInvite: act, onReport: act };

beforeAll(() => i18n.init());

test.each([
  ['its editor', true, false, false, 'edit share delete'],
  ['an editor who is an administrator', true, true, false, 'edit share delete report'],
  ['a guest', false, false, false, 'share invite report'],
  ['a super administrator', false, true, true, 'story share invite report'],
])('the menu of an event for %s', (_, hasEditPermissions, canReportBadContent, canAddToStory, ids) => {
  const viewer = { hasEditPermissions, canReportBadContent, canAddToStory };
  const sheet = mainActionSheetDefinition({ data: event, ...actions, ...viewer });
  expect(sheet.options.map(({ id }) => id).join(' ')).toBe(ids);
  expect(sheet.hasCancelButton).toBe(true);
});

test('guests of a private event invite nobody to it', () => {
  const viewer = { hasEditPermissions: false, canReportBadContent: false, canAddToStory: false };
  const data = { ...event, privacyType: eventPrivacyTypes.PRIVATE };
  const sheet = mainActionSheetDefinition({ data, ...actions, ...viewer });
  expect(sheet.options.map(({ id }) => id)).toEqual(['share', 'report']);
});

test('a report offers the reasons that are asked for, in their own order', () => {
  const { BAD_CONTENT, ...others } = reportTypes;
  const getReasons = (reports: (typeof reportTypes)[keyof typeof reportTypes][]) =>
    reportActionSheetDefinition({ entityType: 'event', entityId: 'e', reports })({}).options.map(({ text }) => text);
  expect(getReasons([BAD_CONTENT])).toEqual(['Bad Content']);
  expect(getReasons(Object.values(others))).toEqual([
    'Inappropriate or Offensive',
    'A Scam or Fake',
    'Not Relevant/Closed',
    'Duplicated Event',
  ]);
});
