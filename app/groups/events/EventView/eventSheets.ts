import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes, reportTypes, type ReportType } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { createReportSheet, wordReasons } from '@/posts/report/reportSheet';
import { getAddStoryDefinition } from '@/posts/stories/storyEditor';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

import { isPrivate } from '../../privacy';

type Row = 'onEdit' | 'onShare' | 'onDelete' | 'onInvite' | 'onReport';

type Menu = Record<Row, () => void> & {
  data: EventRecord;
  hasEditPermissions: boolean;
  canReportBadContent: boolean;
  canAddToStory: boolean;
};

/** The menu of an event. */
export function mainActionSheetDefinition({ data, hasEditPermissions: isEditor, ...menu }: Menu): ActionSheet {
  const text = (name: string) => i18n.t(`events.view.action_sheets.${name}`);
  const rows: (ActionSheetOption | false)[] = [
    menu.canAddToStory && getAddStoryDefinition({ data, entityType: entityTypes.EVENT }),
    isEditor && { id: 'edit', text: text('edit_button'), iconName: 'edit', shouldClose: true, action: menu.onEdit },
    { id: 'share', text: text('share_button'), iconName: 'share', action: menu.onShare },
    isEditor
      ? {
          id: 'delete',
          text: text('delete_button'),
          color: vardumColors.red,
          iconName: 'delete',
          shouldClose: true,
          action: menu.onDelete,
        }
      : !isPrivate(data) && {
          id: 'invite',
          text: text('invite_friends_button'),
          iconName: 'add-friend',
          iconSize: 22,
          shouldClose: true,
          action: menu.onInvite,
        },
    (!isEditor || menu.canReportBadContent) && {
      id: 'report',
      text: text('report.button'),
      iconName: 'flag',
      action: menu.onReport,
    },
  ];
  return { options: rows.filter(row => row !== false), hasCancelButton: true };
}

const reasons: Parameters<typeof wordReasons>[1] = [
  ['report/inappropriate', 'inappropriate', reportTypes.OFFENSIVE],
  ['report/scam', 'scam', reportTypes.SCAM],
  ['report/not-relevant', 'not_relevant', reportTypes.NOT_RELEVANT],
  ['report/duplicated', 'duplicate', reportTypes.DUPLICATE],
  ['report/bad_content', 'bad_content', reportTypes.BAD_CONTENT],
];

type Reported = { entityType: string; entityId: string; reports?: readonly ReportType[] };

/** Why somebody reports an event. */
export const reportActionSheetDefinition = ({ reports = [], ...reported }: Reported) =>
  createReportSheet({
    ...reported,
    reports,
    header: { text: i18n.t('events.view.action_sheets.report.header') },
    reasons: wordReasons('events.view.action_sheets.report', reasons),
  });
