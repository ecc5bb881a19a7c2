import type { ComponentProps } from 'react';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { openActionSheet } from '@/store/actions/generalActions';
import type { ActionSheet } from '@/store/actionSheet';
import { useAppDispatch } from '@/store/hooks';

export const reviewActionSheetDefinition = ({ onEdit, onDelete }: Record<'onEdit' | 'onDelete', () => void>) =>
  ({
    options: [
      { id: 'edit', text: i18n.t('review.actionsheet.edit'), iconName: 'edit', shouldClose: true, action: onEdit },
      {
        id: 'review/delete',
        text: i18n.t('review.actionsheet.delete'),
        iconName: 'delete',
        color: vardumColors.red,
        shouldClose: true,
        action: onDelete,
      },
    ],
    hasCancelButton: true,
  }) satisfies ActionSheet;

type Props = Pick<ComponentProps<typeof IconButton>, 'iconColor' | 'iconSize' | 'style'> & {
  iconName: string;
  handleReviewEdit: () => void;
  handleReviewDeleted: () => void;
};

/** The menu of a review, for who has written it. */
export function ReviewActionSheetButton({ iconName, handleReviewEdit, handleReviewDeleted, ...look }: Props) {
  const dispatch = useAppDispatch();
  const sheet = { onEdit: handleReviewEdit, onDelete: handleReviewDeleted };
  return (
    <IconButton
      {...look}
      name={iconName}
      onPress={() => dispatch(openActionSheet(reviewActionSheetDefinition(sheet)))}
      testID="reviewMenu"
    />
  );
}
