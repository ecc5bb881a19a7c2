import { vardumColors } from '@/core/tokens';
import { userPermissions } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';

import { askToDelete, sheetOf } from './sheets';

type CommentMenu = {
  /** Of the app. */
  isAdmin: boolean;
  isCommentOwner: boolean;
  /** The comment stands under something of the member's own. */
  isTopEntityOwner: boolean;
  hasPermissions?: readonly string[];
  onEdit: () => void;
  onReport: () => void;
  /** Asks first. */
  onDelete: () => void;
};

const t = (key: string) => i18n.t(`comment.action_sheets.${key}`);

export function commentActionSheetDefinition(menu: CommentMenu) {
  const { isAdmin, isCommentOwner, isTopEntityOwner, hasPermissions = [] } = menu;
  const mayEdit = isCommentOwner || hasPermissions.includes(userPermissions.EDIT);
  const mayDelete = isCommentOwner || isTopEntityOwner || isAdmin || hasPermissions.includes(userPermissions.DELETE);
  return sheetOf(
    mayEdit && { id: 'edit', text: t('edit'), iconName: 'edit', shouldClose: true, action: menu.onEdit },
    !isCommentOwner && { id: 'report', text: t('report'), iconName: 'flag', action: menu.onReport },
    mayDelete && {
      id: 'delete',
      text: t('delete.button'),
      iconName: 'delete',
      color: vardumColors.red,
      action: menu.onDelete,
    },
  );
}

export const commentDeleteActionSheetDefinition = ({ onDelete }: { onDelete: () => void }) =>
  askToDelete({ question: t('delete.header'), answer: t('delete.confirm'), onDelete });
