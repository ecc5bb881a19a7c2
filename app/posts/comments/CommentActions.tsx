import { StyleSheet, View } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import type { CommentRecord } from '@/core/records/comment';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { likeComment } from '@/store/actions/commentActions';
import { useAppDispatch } from '@/store/hooks';
import { commentLikersPath } from '@/store/slots/paths';

type Props = { comment: CommentRecord; onReplyPress: () => void };

/** Below a comment: to like it, to answer it, and how many like it. */
export function CommentActions({ comment, onReplyPress }: Props) {
  const { t, p } = useTexts();
  const dispatch = useAppDispatch();
  const { id: commentId, liked = false, likes = 0, posting } = comment;

  // The command reports its own failure; the like stays.
  const like = () => void dispatch(likeComment({ comment })).catch(() => {});
  const showLikers = () =>
    navigationService.navigate(screenNames.EntitiesList, {
      query: { domain: 'comments', key: 'likedBy', params: { commentId } },
      reducerStatePath: commentLikersPath(commentId),
      title: t('entity_lists.likers', { likes }),
    });

  return (
    <View style={styles.row}>
      <Action
        iconName={liked ? 'like' : 'like-secondary-'}
        text={t('posts.comment.like_button')}
        color={liked ? vardumColors.red : vardumColors.b60}
        aria-pressed={liked}
        disabled={posting}
        onPress={like}
        testID="likeCommentBtn"
      />
      <Action
        iconName="comment-secondary"
        text={t('posts.comment.reply_button')}
        color={vardumColors.b60}
        disabled={posting}
        onPress={onReplyPress}
        testID="replyCommentBtn"
      />
      {likes > 0 && (
        <Touchable onPress={showLikers} style={styles.likers} testID="commentLikers">
          <Text size={12} lineHeight={18} color={vardumColors.b60}>
            {p(likes, 'posts.comment.likes')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

type ActionProps = Omit<TouchableProps, 'children' | 'style'> & { iconName: string; text: string; color: string };

const Action = ({ iconName, text, color, ...touchable }: ActionProps) => (
  <Touchable {...touchable} style={styles.action}>
    <VardumIcon name={iconName} size={15} color={color} />
    <Text size={12} lineHeight={18} color={color}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 5, paddingHorizontal: 10 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  likers: { marginLeft: 'auto' },
});
