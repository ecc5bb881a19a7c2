import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import type { CommentRecord } from '@/core/records/comment';
import { entityTypes } from '@/core/vocabulary/content';
import type { CommentContext } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectComment } from '@/store/selectors/entities';

import { CommentActions } from './CommentActions';
import { CommentBubble } from './CommentBubble';
import type { CommentPlace } from './useCommentMenu';

type Props = CommentPlace & {
  commentId: string;
  onReplyPress: (answered: { comment: CommentRecord; contextEntity: CommentContext }) => void;
  /** The member's own answer has appeared at the end of the comment's row. */
  onAnswered?: (row: View | null) => void;
};

/** One comment with its replies below it. */
export function Comment({ commentId, contextEntity, ...thread }: Props) {
  const comment = useAppSelector(state => selectComment(state, commentId));
  const isBeingAnswered = useAppSelector(state =>
    Boolean(comment?.comments?.some(id => selectComment(state, id)?.posting)),
  );
  const row = useRef<View>(null);
  const tellAnswer = useEffectEvent(() => thread.onAnswered?.(row.current));
  useEffect(() => {
    if (isBeingAnswered) tellAnswer();
  }, [isBeingAnswered]);
  if (!comment) return null;

  const isReply = contextEntity.type === entityTypes.COMMENT;
  const { actor, comments = [], posting } = comment;
  const asContext = { type: entityTypes.COMMENT, id: commentId };
  return (
    <View ref={row} testID="comment">
      <View style={[styles.comment, isReply && styles.reply, posting && styles.posting]}>
        <Avatar
          size={isReply ? 'tiny' : 'small'}
          entityId={actor?.id}
          entityType={actor?.type}
          name={actor?.name}
          themeColor={actor?.themeColor}
          thumbnail={actor?.media?.thumbnail}
        />
        <View style={styles.content}>
          <CommentBubble comment={comment} contextEntity={contextEntity} {...thread} />
          <CommentActions comment={comment} onReplyPress={() => thread.onReplyPress({ comment, contextEntity })} />
        </View>
      </View>
      {comments.map(id => (
        <Comment key={id} {...thread} commentId={id} contextEntity={asContext} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 8, paddingHorizontal: 15, paddingBottom: 8 },
  reply: { paddingLeft: 15 + 40 },
  posting: { opacity: 0.5 },
  content: { flex: 1 },
});
