import { isGroupManager, isGroupMember } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes, reportTypes, type ReportType } from '@/core/vocabulary/content';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { i18n } from '@/i18n/i18n';
import { createReportSheet, wordReasons } from '@/posts/report/reportSheet';
import { getAddStoryDefinition } from '@/posts/stories/storyEditor';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

type Row = 'onShare' | 'onAddMembers' | 'onEdit' | 'onDelete' | 'onLeave' | 'onReport';

type Menu = Record<Row, () => void> & {
  data: GroupRecord;
  /** The viewer's role in the group. */
  memberType?: string | null;
  canReportBadContent: boolean;
  isSuperAdmin: boolean;
  canAddToStory: boolean;
};

/** The menu of a group or topic. */
export function mainActionSheetDefinition({ data, memberType, ...menu }: Menu): ActionSheet {
  const text = (name: string) => i18n.t(`groups.view.action_sheets.${name}`);
  const canEdit = menu.isSuperAdmin || isGroupManager(memberType);
  const canLeave = !canEdit && memberType === groupRoleTypes.MEMBER;

  const rows: (ActionSheetOption | false)[] = [
    menu.canAddToStory && getAddStoryDefinition({ data, entityType: entityTypes.GROUP }),
    { id: 'share', text: text('share_group'), iconName: 'share', action: menu.onShare },
    (menu.isSuperAdmin || isGroupMember(memberType)) && {
      id: 'addMembers',
      text: text('add_members'),
      iconName: 'add-friend',
      shouldClose: true,
      action: menu.onAddMembers,
    },
    canEdit && {
      id: 'edit',
      text: text('edit_group'),
      iconName: 'edit',
      shouldClose: true,
      action: menu.onEdit,
    },
    canEdit && {
      id: 'delete',
      text: text('delete_group'),
      color: vardumColors.red,
      iconName: 'delete',
      shouldClose: true,
      action: menu.onDelete,
      testID: 'deleteGroupBtn',
    },
    canLeave && {
      id: 'leave',
      text: text('leave_group'),
      awesomeIconName: 'sign-out',
      shouldClose: true,
      action: menu.onLeave,
    },
    (!canEdit || menu.canReportBadContent) && {
      id: 'report',
      text: text('report_group'),
      iconName: 'flag',
      action: menu.onReport,
    },
  ];
  return { options: rows.filter(row => row !== false), hasCancelButton: true };
}

const reasons: Parameters<typeof wordReasons>[1] = [
  ['report/inappropriate', 'inappropriate', reportTypes.OFFENSIVE],
  ['report/scam', 'scam', reportTypes.SCAM],
  ['report/duplicated', 'duplicate', reportTypes.DUPLICATE],
  ['report/not-relevant', 'not_relevant', reportTypes.NOT_RELEVANT],
  ['report/bad-content', 'bad_content', reportTypes.BAD_CONTENT],
];

type Reported = { entityType: string; entityId: string; reports?: readonly ReportType[] };

/** Why somebody reports a group. */
export const reportActionSheetDefinition = ({ reports = [], ...reported }: Reported) =>
  createReportSheet({
    ...reported,
    reports,
    header: { text: i18n.t('groups.view.action_sheets.report.header') },
    reasons: wordReasons('groups.view.action_sheets.report', reasons),
  });
