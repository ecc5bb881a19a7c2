import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { AtRest } from '@/components/lists/InfiniteScroll/AtRest';
import { ListCell } from '@/components/lists/InfiniteScroll/ListCell';
import { renderListScroller } from '@/components/lists/InfiniteScroll/ListScroller';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { Header } from '@/components/shared/headers/Header';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { uiConstants, vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { keyboard } from '@/platform/keyboard/keyboard';
import type { CommentContext } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectComment } from '@/store/selectors/entities';
import type { PostPageEntry } from '@/store/slices/postPage';
import type { StoreState } from '@/store/state';

import { PostOnPage } from './PostOnPage';
import { PostFloatingHeader } from './PostPageHeaders';
import { useThreadScroll } from './useThreadScroll';
import { Comment, getContextOf } from '../comments/Comment';
import { CommentInput, type CommentInputHandle } from '../comments/CommentInput';
import { DealPostPageCTA } from '../deals/DealPostPageCTA';

type Props = {
  /** Loaded once the comments of others are there. */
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

/** Each comment is followed by its replies. */
const selectRows = (state: Pick<StoreState, 'comments'>, comments: readonly string[]) =>
  comments.flatMap(id => [id, ...(state.comments[id]?.comments ?? [])]);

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
  const { post, comments, loaded = false } = postPageData ?? {};
  const rows = useAppSelector(state => (comments ? selectRows(state, comments) : undefined), shallowEqual);

  const { postType, postSubType, active = true } = post?.payload ?? {};
  const isAlternatePostView = typesWithoutHeader.includes(postType);
  const isDeal = postType === postTypes.DEAL;
  const hasFloatingHeader = isAlternatePostView || isDeal;
  const wanted = initiallyFocusedComment ?? replyToCommentId;
  const { touchProps, listProps } = useThreadScroll({
    rows,
    wanted,
    answered: useAppSelector(state => selectComment(state, wanted)?.answeredId),
    sent: useAppSelector(({ comments: held }) => rows?.findLast(id => held[id]?.posting)),
    shouldScrollToFirstComment,
  });
  const contextEntity = customContextEntity ?? { type: entityTypes.POST, id: postId, postType, postSubType };

  const asked = useAppSelector(state => selectComment(state, replyToCommentId));
  const beginAnswer = useEffectEvent(() => {
    if (!asked) return;
    input.current?.handleCommentItemReply({ comment: asked, contextEntity: getContextOf(asked, contextEntity) });
  });
  const isAskedThere = Boolean(loaded && asked);
  useEffect(() => {
    if (isAskedThere) beginAnswer();
  }, [isAskedThere]);

  return (
    <KeyboardAvoidingView {...touchProps} style={styles.page}>
      {hasFloatingHeader ? (
        <HeaderStatusBar barStyle={post?.payload?.mediaGallery?.[0] ? 'light-content' : 'dark-content'} />
      ) : (
        <Header hasBackButton />
      )}
      <CommentInput
        ref={input}
        contextEntity={contextEntity}
        feedContextId={post?.context?.id}
        placeHolder={placeholder}
        showKeyboard={showKeyboard}
        mentionsTop={hasFloatingHeader ? uiConstants.NAVBAR_HEIGHT : 0}>
        <AtRest>
          <FlashList
            {...listProps}
            onScroll={event => {
              listProps.onScroll(event);
              if (hasFloatingHeader) followScroll(event);
            }}
            data={rows}
            keyExtractor={id => id}
            renderItem={({ item: commentId }) => (
              // The list gives a row's place to another comment, which must not find the state of the one before.
              <ItemErrorBoundary key={commentId} boundaryName="commentItem">
                <Comment
                  commentId={commentId}
                  topContextEntity={contextEntity}
                  topEntityOwnership={post?.actor?.id === user?.id}
                  onReplyPress={answered => input.current?.handleCommentItemReply(answered)}
                />
              </ItemErrorBoundary>
            )}
            renderScrollComponent={renderListScroller}
            CellRendererComponent={ListCell}
            removeClippedSubviews={false}
            ListHeaderComponent={post && <PostOnPage {...{ post, isAlternatePostView, origin, actionSheetButton }} />}
            ListHeaderComponentStyle={post && styles.post}
            ListFooterComponent={
              loaded ? null : onRetry ? (
                <FailedLoading onRetry={onRetry} />
              ) : (
                <Spinner size="large" style={!post && styles.loading} />
              )
            }
            contentContainerStyle={styles.thread}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={keyboard.dismissMode}
            testID="commentsList"
          />
        </AtRest>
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
