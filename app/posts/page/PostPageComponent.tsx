import { useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { Header } from '@/components/shared/headers/Header';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { uiConstants, vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { keyboard } from '@/platform/keyboard/keyboard';
import type { CommentContext } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectComment } from '@/store/selectors/entities';
import type { PostPageEntry } from '@/store/slices/postPage';

import { PostOnPage } from './PostOnPage';
import { PostFloatingHeader } from './PostPageHeaders';
import { useThreadScroll } from './useThreadScroll';
import { Comment } from '../comments/Comment';
import { CommentInput, type CommentInputHandle } from '../comments/CommentInput';
import { DealPostPageCTA } from '../deals/DealPostPageCTA';

type Props = {
  postPageData?: Pick<PostPageEntry, 'loaded' | 'post' | 'comments'>;
  /** Of the post; on a review's page, of the review. */
  postId: string;
  showKeyboard?: boolean;
  /** Is brought into view once. */
  initiallyFocusedComment?: string;
  /** Its answer is begun at once. */
  replyToCommentId?: string;
  shouldScrollToFirstComment?: boolean;
  /** Of the field in which a comment is written. */
  placeholder?: string;
  /** The route from which the page was opened. */
  origin?: string;
  /** What the comments are about, where it isn't the post. */
  customContextEntity?: CommentContext;
  /** In place of the post's menu. */
  actionSheetButton?: ReactNode;
  /** The comments couldn't be loaded. */
  onRetry?: () => void;
};

/** Their pictures reach up to the edge of the screen. */
const typesWithoutHeader: readonly (string | undefined)[] = [
  postTypes.REAL_ESTATE,
  postTypes.GIVE_TAKE,
  postTypes.JOB,
  postTypes.GUIDE,
];

const BREAKPOINT = FloatingHeader.getAdjustedBreakpoint(60);

/** A post with its comments, and the field to join in below them. */
export function PostPageComponent({
  postPageData,
  postId,
  showKeyboard = false,
  initiallyFocusedComment,
  replyToCommentId,
  shouldScrollToFirstComment = false,
  placeholder,
  origin,
  customContextEntity,
  actionSheetButton,
  onRetry,
}: Props) {
  const user = useUser();
  const input = useRef<CommentInputHandle>(null);
  const { isPast: isScrolled, followScroll } = useScrolledPast(BREAKPOINT);
  const post = postPageData?.loaded ? postPageData.post : undefined;
  const comments = post ? postPageData?.comments : undefined;

  const { postType, postSubType, active = true } = post?.payload ?? {};
  const isAlternatePostView = typesWithoutHeader.includes(postType);
  const isDeal = postType === postTypes.DEAL;
  const hasFloatingHeader = isAlternatePostView || isDeal;
  const { showComment, showEndOf, touchProps, listProps } = useThreadScroll({
    comments,
    shouldScrollToFirstComment,
    onScroll: hasFloatingHeader ? followScroll : undefined,
  });
  const contextEntity = customContextEntity ?? { type: entityTypes.POST, id: postId, postType, postSubType };

  const wanted = initiallyFocusedComment ?? replyToCommentId;
  // A reply stands within the row of the comment that it answers.
  const wantedIndex = useAppSelector(state =>
    wanted
      ? (comments ?? []).findIndex(id => id === wanted || selectComment(state, id)?.comments?.includes(wanted))
      : -1,
  );
  const wantedComment = useAppSelector(state => selectComment(state, comments?.[wantedIndex]));
  const hasArrived = useRef(false);
  const arrive = () => {
    if (hasArrived.current) return;
    hasArrived.current = true;
    showComment(wantedIndex);
    if (wantedComment && wantedComment.id === replyToCommentId) {
      input.current?.handleCommentItemReply({ comment: wantedComment, contextEntity });
    }
  };

  return (
    <KeyboardAvoidingView {...touchProps} style={styles.page}>
      {!hasFloatingHeader && <Header hasBackButton />}
      <CommentInput
        ref={input}
        contextEntity={contextEntity}
        feedContextId={post?.context?.id}
        placeHolder={placeholder}
        showKeyboard={showKeyboard}
        mentionsTop={hasFloatingHeader ? uiConstants.NAVBAR_HEIGHT : 0}>
        <FlatList
          {...listProps}
          data={comments ?? []}
          keyExtractor={id => id}
          renderItem={({ item: commentId, index }) => (
            <View onLayout={index === wantedIndex ? arrive : undefined}>
              <ItemErrorBoundary boundaryName="commentItem">
                <Comment
                  commentId={commentId}
                  contextEntity={contextEntity}
                  topContextEntity={contextEntity}
                  topEntityOwnership={post?.actor?.id === user?.id}
                  onReplyPress={answered => input.current?.handleCommentItemReply(answered)}
                  onAnswered={showEndOf}
                />
              </ItemErrorBoundary>
            </View>
          )}
          ListHeaderComponent={post && <PostOnPage {...{ post, isAlternatePostView, origin, actionSheetButton }} />}
          ListHeaderComponentStyle={post && styles.post}
          ListEmptyComponent={
            comments ? null : onRetry ? (
              <FailedLoading onRetry={onRetry} />
            ) : (
              <Spinner size="large" style={!post && styles.loading} />
            )
          }
          contentContainerStyle={styles.thread}
          // The wanted comment is drawn at once, wherever it stands.
          initialNumToRender={Math.max(10, wantedIndex + 1)}
          scrollEventThrottle={50}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={keyboard.dismissMode}
          testID="commentsList"
        />
        {post && isDeal && active && <DealPostPageCTA post={post} />}
      </CommentInput>
      {post && hasFloatingHeader && <PostFloatingHeader post={post} isShown={isScrolled} />}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  thread: { paddingBottom: 10 },
  post: { marginBottom: 20 },
  loading: { margin: 0, marginTop: '20%' },
});
