import { useEffect, useEffectEvent, useState } from 'react';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { useNews } from '@/components/kit/hooks/useNews';
import { postViewTracker } from '@/components/lists/postViewTracker';
import type { PostRecord } from '@/core/records/post';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { flagOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { screenTrackingService } from '@/shell/navigation/screenTrackingService';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { getPost } from '@/store/actions/postPageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getStore } from '@/store/publishedStore';
import { isLost } from '@/store/requests/refusals';
import { analytics } from '@/telemetry/analytics';

import { PostPageComponent } from './PostPageComponent';
import { getSharedPoll } from '../poll/sharedPoll';

export type PostPageParams = {
  entityId: string;
  /** Who has opened the page has loaded the post. */
  preventFirstFetchPost?: boolean;
  placeholder?: string;
  /** The route from which the page was opened. */
  origin?: string;
  showKeyboard?: boolean;
  /** Is brought into view. */
  commentId?: string;
  replyToCommentId?: string;
  shouldScrollToFirstComment?: boolean;
};

/** Deals tell of themselves, and of more. */
function tellView(params: PostPageParams) {
  const { postType } = getStore().getState().postPage[params.entityId]?.post?.payload ?? {};
  if (postType === postTypes.DEAL) return;
  const extraData = { 'Post Type': postType, ...screenTrackingService.getAnalyticsExtraData(params) };
  const origin = navigationService.getPrevScreenName();
  analytics.viewEvents.screenView({ screenName: screenNames.PostPage, origin, extraData }).dispatch();
}

/** The page of a post, where its comments are. */
export function PostPage({ route }: Pick<ScreenProps<'Post'>, 'route'>) {
  const entityId = useNeededParam(route.params.entityId, route);
  return entityId ? <OpenedPost key={entityId} {...route.params} entityId={entityId} /> : null;
}

function OpenedPost(params: PostPageParams) {
  const { entityId, preventFirstFetchPost = false, commentId, ...body } = params;
  const dispatch = useAppDispatch();
  const loadedPost = useAppSelector(({ postPage }) => postPage[entityId]);
  const known = useDenormalizedData<Partial<PostRecord>>({ id: entityId, schema: 'post' });
  const [failure, setFailure] = useState<{ error: unknown }>();

  const load = () =>
    dispatch(getPost({ postId: entityId })).then(
      () => postViewTracker.handlePostViewEvent({ id: entityId }),
      (error: unknown) => setFailure({ error }),
    );
  const retry = () => {
    setFailure(undefined);
    void load();
  };
  const open = useEffectEvent(() => {
    const isLoadedElsewhere = preventFirstFetchPost && (loadedPost?.loaded || loadedPost?.loading);
    const loaded = isLoadedElsewhere ? Promise.resolve() : load();
    void loaded.then(() => tellView(params));
  });
  useEffect(() => open(), []);
  useNews(retry);

  // What an earlier visit has loaded stands until it has come anew. What a feed has shown needs no waiting either, but
  // for the answers of a poll; the comments follow, below which the member may have written one already.
  const isWaiting = !failure && getSharedPoll({ ...known, id: entityId }) !== undefined;
  const isKnown = !loadedPost?.loaded && known.id !== undefined && !isWaiting;
  const postPageData = isKnown
    ? { loaded: false, post: { ...known, id: entityId }, comments: loadedPost?.comments ?? null }
    : loadedPost;

  // To the boundary around the screen, which says what is wrong. What can be shown stays, unless it is gone.
  if (failure && (!postPageData?.post || isLost(failure.error))) throw failure.error;
  return (
    <PostPageComponent
      postPageData={postPageData}
      postId={entityId}
      initiallyFocusedComment={commentId}
      replyToCommentId={body.replyToCommentId}
      placeholder={body.placeholder}
      origin={body.origin}
      showKeyboard={flagOf(body.showKeyboard)}
      onRetry={failure && retry}
      shouldScrollToFirstComment={body.shouldScrollToFirstComment}
    />
  );
}
