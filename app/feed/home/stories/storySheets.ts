import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { askToDelete, sheetOf } from '@/posts/menu/sheets';

const t = (key: string) => i18n.t(`stories.action_sheets.${key}`);

type StoryMenu = { onEdit?: () => void; onDeactivate?: () => void; onDelete?: () => void };

/** The menu of a story offers what it is given. */
export const storyActionSheetDefinition = ({ onEdit, onDeactivate, onDelete }: StoryMenu) =>
  sheetOf(
    onEdit && { id: 'edit', text: t('edit'), iconName: 'edit', shouldClose: true, action: onEdit },
    onDeactivate && {
      id: 'deactivate',
      text: t('deactivate'),
      awesomeIconName: 'toggle-off',
      awesomeIconWeight: 'solid',
      shouldClose: true,
      action: onDeactivate,
    },
    onDelete && { id: 'delete', text: t('delete'), iconName: 'delete', color: vardumColors.red, action: onDelete },
  );

export const storyDeleteActionSheetDefinition = ({ onDelete }: { onDelete: () => void }) =>
  askToDelete({ question: t('delete_title'), answer: t('delete_confirm'), onDelete });
