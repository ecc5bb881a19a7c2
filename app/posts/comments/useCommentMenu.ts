import { useUser } from '@/components/kit/hooks/useUser';
import type { CommentRecord } from '@/core/records/comment';
import { isAppAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { deleteComment, editComment, type CommentEdit } from '@/store/actions/commentActions';
import { openActionSheet } from '@/store/actions/generalActions';
import type { CommentContext } from '@/store/actionTypes';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { commentActionSheetDefinition, commentDeleteActionSheetDefinition } from '../menu/commentActionSheet';
import { openReportForm, reportActionSheetDefinition } from '../report/reportSheet';

export type CommentPlace = {
  /** What the comment answers: the thing itself, or another comment. */
  contextEntity: CommentContext;
  /** What the whole thread is about. */
  topContextEntity: CommentContext;
  /** The thing is the member's own: they may delete every comment under it. */
  topEntityOwnership: boolean;
};

/** Opens the menu of a comment: to edit, report or delete it. */
export function useCommentMenu({ comment, ...place }: CommentPlace & { comment: CommentRecord }) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { id: commentId, actor, hasPermissions, comments: replies } = comment;
  const { contextEntity, topContextEntity, topEntityOwnership } = place;

  const edit = () =>
    navigationService.navigate(screenNames.CommentEditor, {
      comment,
      editComment: (edited: CommentEdit) => dispatch(editComment({ commentId, ...edited })),
    });

  const report = () => {
    const reported = { entityType: entityTypes.COMMENT, entityId: commentId };
    dispatch(openReportForm({ ...reported, formSheet: reportActionSheetDefinition(reported)({}) }));
  };

  const remove = () =>
    void dispatch(deleteComment({ commentId, contextEntity, topContextEntity, replies })).catch(tellFailure);

  return () => {
    const menu = commentActionSheetDefinition({
      isAdmin: isAppAdmin(user),
      isCommentOwner: actor?.id === user?.id,
      isTopEntityOwner: topEntityOwnership,
      hasPermissions,
      onEdit: edit,
      onReport: report,
      onDelete: () => dispatch(openActionSheet(commentDeleteActionSheetDefinition({ onDelete: remove }))),
    });
    dispatch(openActionSheet(menu));
  };
}
