import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes, reportTypes, type ReportType } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { createReportSheet, type ReportReason } from '@/posts/report/reportSheet';
import { getAddStoryDefinition } from '@/posts/stories/storyEditor';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

const word = (key: string) => i18n.t(`page.view.action_sheet.${key}`);

type PageMenu = {
  data: PageRecord;
  isOwner?: boolean;
  isSaved?: boolean;
  canEdit?: boolean;
  canDelete?: boolean;
  canAddToStory?: boolean;
  /** An owner's report goes to those who look after the community. */
  canReportBadContent?: boolean;
} & Partial<
  Record<'onEdit' | 'onDelete' | 'onReport' | 'onInvite' | 'onClaim' | 'onShare' | 'onToggleSave', () => void>
>;

/** What can be done with a page. The rows for sharing and reporting open something in the sheet's place. */
export function mainActionSheetDefinition({ data, isOwner, isSaved, ...menu }: PageMenu): ActionSheet {
  const row = (id: string, key: string, iconName: string, action?: () => void): ActionSheetOption => ({
    id,
    text: word(key),
    iconName,
    shouldClose: true,
    action,
  });
  const edit = row('edit', 'edit_page_info', 'edit', menu.onEdit);
  const share = { ...row('share', 'share_page', 'share', menu.onShare), shouldClose: false };
  const report = { ...row('report', 'report_page.action_name', 'flag', menu.onReport), shouldClose: false };
  const remove = { ...row('delete', 'delete_page', 'delete', menu.onDelete), color: vardumColors.red };
  const save: ActionSheetOption = {
    id: 'save-unsave',
    text: word(isSaved ? 'unsave' : 'save'),
    awesomeIconName: 'bookmark',
    awesomeIconWeight: 'solid',
    shouldClose: true,
    action: menu.onToggleSave,
  };
  const ownRows = [
    row('invite', 'owner_invite_followers', 'discover', menu.onInvite),
    share,
    ...(menu.canReportBadContent ? [report] : []),
  ];
  const visitorsRows = [
    save,
    share,
    row('invite', 'visitor_invite_followers', 'discover', menu.onInvite),
    row('claim', 'claim_page', 'ownership', menu.onClaim),
    report,
  ];
  return {
    options: [
      ...(menu.canAddToStory ? [getAddStoryDefinition({ data, entityType: entityTypes.PAGE })] : []),
      ...(menu.canEdit ? [edit] : []),
      ...(isOwner ? ownRows : visitorsRows),
      ...(menu.canDelete ? [remove] : []),
    ],
    hasCancelButton: true,
  };
}

const { OFFENSIVE, SCAM, DUPLICATE, NOT_RELEVANT, BAD_CONTENT } = reportTypes;

const reportReasons: [id: string, type: ReportType][] = [
  ['report/inappropriate', OFFENSIVE],
  ['report/scam', SCAM],
  ['report/duplicated', DUPLICATE],
  ['report/not-relevant', NOT_RELEVANT],
  ['report/bad-content', BAD_CONTENT],
];

type Reported = { entityType: string; entityId: string; reports?: readonly ReportType[] };

/** The reasons for which a page may be reported. */
export function reportActionSheetDefinition({ reports = [], ...reported }: Reported) {
  const reasons = reportReasons.map(([id, type], index): ReportReason => ({
    id,
    type,
    text: word(`report_page.report_option_${index + 1}`),
  }));
  return createReportSheet({
    ...reported,
    reports,
    reasons,
    header: { text: word('report_page.header') },
  });
}

export const unfollowActionSheetDefinition = ({ onUnfollow }: { onUnfollow: () => void }): ActionSheet => ({
  options: [
    {
      id: 'unfollow/unfollow',
      text: word('unfollow'),
      color: vardumColors.red,
      shouldClose: true,
      action: onUnfollow,
    },
  ],
  hasCancelButton: true,
});
