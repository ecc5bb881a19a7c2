import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import type { ActionSheet } from '@/store/actionSheet';

/** What is to be confirmed first. */
type Confirmation = { removeAdminMode?: boolean; deleteMemberMode?: boolean };

type Options = Confirmation & {
  isAdmin: boolean;
  /** Opens the sheet anew, with the question. */
  enterDeleteMode: (confirmation: Confirmation) => void;
  onDeleteMember: () => void;
  onAddAdmin: () => void;
  onRemoveAdmin: () => void;
  onViewMember: () => void;
};

const text = (key: string, values?: object) => i18n.t(`groups.edit.action_sheets.${key}`, { ...values });

/** What those who run a group can do about one of its members. */
export function memberActionSheetDefinition({
  removeAdminMode = false,
  deleteMemberMode = false,
  ...options
}: Options): ActionSheet {
  if (removeAdminMode || deleteMemberMode) {
    const role = text(removeAdminMode ? 'remove.admin' : 'remove.member');
    return {
      header: { text: text('remove.header', { role }) },
      options: [
        {
          id: 'delete',
          text: text('remove.action', { role }),
          color: vardumColors.red,
          shouldClose: true,
          action: removeAdminMode ? options.onRemoveAdmin : options.onDeleteMember,
        },
      ],
      hasCancelButton: true,
    };
  }
  return {
    options: [
      {
        id: 'view',
        text: text('view_profile'),
        iconName: 'discover',
        shouldClose: true,
        action: options.onViewMember,
      },
      options.isAdmin
        ? {
            id: 'removeAdmin',
            text: text('remove_admin'),
            iconName: 'remove-friend',
            action: () => options.enterDeleteMode({ removeAdminMode: true }),
          }
        : {
            id: 'addAdmin',
            text: text('make_admin'),
            iconName: 'friends-',
            shouldClose: true,
            action: options.onAddAdmin,
          },
      {
        id: 'delete',
        text: text('remove_member'),
        color: vardumColors.red,
        iconName: 'delete',
        action: () => options.enterDeleteMode({ deleteMemberMode: true }),
      },
    ],
    hasCancelButton: true,
  };
}
