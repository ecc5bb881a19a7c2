import { compact } from '@/core/collections';
import type { ListRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import { getAddStoryDefinition } from '@/posts/stories/storyEditor';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

type ListSheet = {
  data: ListRecord;
  isSaved: boolean;
  onToggleSave: () => void;
  onShare?: () => void;
  canEdit: boolean;
  onEdit: () => void;
  canDelete: boolean;
  onDelete: () => void;
  canReportBadContent: boolean;
  onReport: () => void;
  canAddToStory: boolean;
};

const getText = (name: string) => i18n.t(`list.view.action_sheets.${name}`);

/** The menu of a list. Rows that open another sheet, or a form, leave it to that to take this one's place. */
export function listActionSheetDefinition({ data, isSaved, ...may }: ListSheet): ActionSheet {
  const options: (ActionSheetOption | false | undefined)[] = [
    may.canAddToStory && getAddStoryDefinition({ data, entityType: entityTypes.LIST }),
    {
      id: 'save-unsave',
      text: getText(isSaved ? 'unsave' : 'save'),
      awesomeIconName: 'bookmark',
      awesomeIconWeight: 'solid',
      shouldClose: true,
      action: may.onToggleSave,
    },
    may.onShare && { id: 'share', text: getText('share'), iconName: 'share', action: may.onShare },
    may.canEdit && { id: 'edit', text: getText('edit'), iconName: 'edit', shouldClose: true, action: may.onEdit },
    may.canDelete && {
      id: 'delete',
      text: getText('delete.delete_button'),
      iconName: 'delete',
      color: vardumColors.red,
      action: may.onDelete,
    },
    may.canReportBadContent && { id: 'report', text: getText('report'), iconName: 'flag', action: may.onReport },
  ];
  return { options: compact(options), hasCancelButton: true };
}

export const listDeleteActionSheetDefinition = ({ onDelete }: { onDelete: () => void }): ActionSheet => ({
  header: { text: getText('delete.header') },
  options: [{ id: 'delete', text: getText('delete.confirm'), shouldClose: true, action: onDelete }],
  hasCancelButton: true,
});
