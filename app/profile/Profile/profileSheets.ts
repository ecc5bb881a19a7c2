import type { MemberRecord } from '@/core/records/member';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { createReportSheet } from '@/posts/report/reportSheet';
import { getAddStoryDefinition } from '@/posts/stories/storyEditor';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

const word = (key: string, params?: { userName?: string }) => i18n.t(`profile.action_sheets.${key}`, params);

type Menu = {
  data: MemberRecord;
  userName?: string;
  withUnfriend?: boolean;
  withReport?: boolean;
  canAddToStory?: boolean;
  onUnFriend: () => void;
  /** Opens the report form, and closes the sheet itself. */
  onReport: () => void;
};

/** What can be done about a member. */
export function mainActionSheetDefinition({ data, userName, onUnFriend, onReport, ...menu }: Menu): ActionSheet {
  const rows: (ActionSheetOption | false | undefined)[] = [
    menu.canAddToStory && getAddStoryDefinition({ data, entityType: entityTypes.USER }),
    menu.withUnfriend && {
      id: 'unfriend',
      text: word('unfriend', { userName }),
      iconName: 'remove-friend',
      shouldClose: true,
      action: onUnFriend,
    },
    menu.withReport && {
      id: 'report',
      text: word('report.button', { userName }),
      iconName: 'flag',
      action: onReport,
    },
  ];
  return { options: rows.filter(row => typeof row === 'object'), hasCancelButton: true };
}

/** The reasons for which a member may be reported. */
export const reportActionSheetDefinition = (reported: { entityType: string; entityId: string }) =>
  createReportSheet({
    ...reported,
    header: { text: word('report.title') },
    reasons: [
      { id: 'report/inappropriate', text: word('report.inappropriate'), type: reportTypes.OFFENSIVE },
      { id: 'report/scam', text: word('report.scam'), type: reportTypes.SCAM },
    ],
  });
