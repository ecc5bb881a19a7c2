import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { pick } from '@/core/collections';
import type { ReviewRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { PostPageComponent } from '@/posts/page/PostPageComponent';
import { navigationService } from '@/shell/navigation/navigationService';
import { flagOf, textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { setLoadedReviewComments } from '@/store/actions/reviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectMemberId } from '@/store/selectors/member';

import { ReviewActionSheetButton } from '../reviews/ReviewActionSheetButton';
import { useOwnReview } from '../reviews/useOwnReview';

type Props = Pick<ScreenProps<'ReviewPage'>, 'route' | 'navigation'>;

/** A review of a page, with what members say about it. */
export function ReviewPage(props: Props) {
  const reviewId = useNeededParam(textOf(props.route.params.entityId), props.route);
  return reviewId ? <OpenedReview key={reviewId} {...props} reviewId={reviewId} /> : null;
}

const describe = ({ text, mediaGallery = [], rating }: Partial<ReviewRecord>) => ({
  text,
  mediaGallery,
  totalMediaItems: mediaGallery.length,
  templateData: { rating },
});

/** It is shown, and thanked for, as the post that recommends the reviewed page. */
const toPost = (review: ReviewRecord): PostRecord => ({
  ...pick(review, 'liked', 'likes', 'likers'),
  id: review.id,
  payload: {
    postType: postTypes.RECOMMENDATION,
    ...describe(review),
    page: review.page,
    location: review.page?.address,
  },
  actor: review.actor,
  context: review.context,
  eventTime: review.creationDate,
});

function OpenedReview({ route: { key, params }, navigation, reviewId }: Props & { reviewId: string }) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId);
  const show = (post: PostRecord) => dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: reviewId, post } });
  const { entity: post } = useOpenedEntity({
    known: useAppSelector(({ postPage }) => postPage[reviewId]?.post) ?? undefined,
    isKnownWhole: true,
    load: async () => {
      const query = { domain: 'reviews', key: 'getReview', params: { reviewId } } as const;
      const { data } = await dispatch(apiQuery({ query }));
      const { review, comments } = data.data;
      const pageId = review.page?.id ?? '';
      dispatch(setLoadedReviewComments({ comments, reviewId, pageId }));
      navigation.setParams({ pageId });
      show(toPost(review));
    },
  });
  const page = post?.payload?.page ?? undefined;
  const pageId = page?.id ?? textOf(params.pageId) ?? '';
  const comments = useAppSelector(({ pages }) => pages.reviewsComments[pageId]?.[reviewId]);

  const untilOnShow = useUntilOnShow();
  const { edit, remove } = useOwnReview({
    reviewId,
    page,
    onEdited: review => post && show({ ...post, payload: { ...post.payload, ...describe(review) } }),
    onDeleted: () => void untilOnShow().then(() => navigationService.goBack({ key })),
  });

  return (
    <PostPageComponent
      postPageData={
        post && {
          loaded: comments !== undefined,
          post: { ...post, comments: comments?.length },
          comments: comments ?? null,
        }
      }
      postId={reviewId}
      customContextEntity={{ id: reviewId, type: entityTypes.REVIEW, pageId }}
      placeholder={params.placeholder}
      origin={params.origin}
      showKeyboard={flagOf(params.showKeyboard)}
      initiallyFocusedComment={params.commentId}
      replyToCommentId={params.replyToCommentId}
      shouldScrollToFirstComment={params.shouldScrollToFirstComment}
      actionSheetButton={
        post && post.actor?.id === memberId ? (
          <ReviewActionSheetButton
            iconName="more-horizontal"
            iconSize={22}
            handleReviewEdit={edit}
            handleReviewDeleted={remove}
          />
        ) : undefined
      }
    />
  );
}
