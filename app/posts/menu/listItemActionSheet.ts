import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

import { askToDelete, sheetOf } from './sheets';

type ListItemMenu = {
  isSaved: boolean;
  onToggleSave: () => void;
  canEdit: boolean;
  onEdit: () => void;
  canDelete: boolean;
  /** Asks first. */
  onDelete: () => void;
};

const t = (key: string) => i18n.t(`list.item.action_sheets.${key}`);

export const listItemActionSheetDefinition = (menu: ListItemMenu) =>
  sheetOf(
    {
      id: 'save-unsave',
      text: t(menu.isSaved ? 'unsave' : 'save'),
      awesomeIconName: 'bookmark',
      shouldClose: true,
      action: menu.onToggleSave,
    },
    menu.canEdit && { id: 'edit', text: t('edit'), iconName: 'edit', shouldClose: true, action: menu.onEdit },
    menu.canDelete && {
      id: 'delete',
      text: t('delete.delete_button'),
      iconName: 'delete',
      color: vardumColors.red,
      action: menu.onDelete,
    },
  );

export const listItemDeleteActionSheetDefinition = ({ onDelete }: { onDelete: () => void }) =>
  askToDelete({ question: t('delete.header'), answer: t('delete.confirm'), onDelete });
