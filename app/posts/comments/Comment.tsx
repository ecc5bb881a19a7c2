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

type Props = Omit<CommentPlace, 'contextEntity'> & {
  commentId: string;
  onReplyPress: (answered: { comment: CommentRecord; contextEntity: CommentContext }) => void;
};

/** A reply stands under a comment, a comment under what the thread is about. */
export const getContextOf = ({ answeredId }: CommentRecord, topContextEntity: CommentContext): CommentContext =>
  answeredId ? { type: entityTypes.COMMENT, id: answeredId } : topContextEntity;

/** One comment, or one reply to a comment above it. */
export function Comment({ commentId, onReplyPress, ...thread }: Props) {
  const comment = useAppSelector(state => selectComment(state, commentId));
  if (!comment) return null;

  const { actor, posting, answeredId } = comment;
  const contextEntity = getContextOf(comment, thread.topContextEntity);
  return (
    <View style={[styles.comment, answeredId && styles.reply, posting && styles.posting]} testID="comment">
      <Avatar
        size={answeredId ? 'tiny' : 'small'}
        entityId={actor?.id}
        entityType={actor?.type}
        name={actor?.name}
        themeColor={actor?.themeColor}
        thumbnail={actor?.media?.thumbnail}
      />
      <View style={styles.content}>
        <CommentBubble comment={comment} contextEntity={contextEntity} {...thread} />
        <CommentActions comment={comment} onReplyPress={() => onReplyPress({ comment, contextEntity })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 8, paddingHorizontal: 15, paddingBottom: 8 },
  reply: { paddingLeft: 15 + 40 },
  posting: { opacity: 0.5 },
  content: { flex: 1 },
});
