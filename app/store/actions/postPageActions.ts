import { isEmpty } from '@/core/collections';
import type { PostRecord } from '@/core/records/post';
import { postTypes } from '@/core/vocabulary/content';
import { analytics } from '@/telemetry/analytics';

import { apiCommand, type CommandAnswer, type CommandParams } from '../requests/apiCommand';
import { apiQuery } from '../requests/apiQuery';
import type { ApiResponse } from '../requests/response';
import type { AppDispatch, AppThunk } from '../thunk';
import { addPost, type AddedPost } from './postActions';

/** Loads a post whole, with its comments, for its own page. */
export const getPost =
  ({ postId }: { postId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch({ type: 'GET_POST_PENDING', payload: { postId } });
    try {
      const { data } = await dispatch(apiQuery({ query: { domain: 'posts', key: 'getPost', params: { postId } } }));
      dispatch({ type: 'GET_POST_SUCCESS', payload: { ...data.data, postId } });
    } catch (err) {
      dispatch({ type: 'GET_POST_FAILURE', payload: { postId, err } });
      throw err;
    }
  };

type PostCreationFields = Parameters<typeof analytics.actionEvents.postCreation>[0];

type DealPage = { id?: string; name?: string; isOwner?: boolean; owners?: { userId?: string }[] };

/** What only the analytics event tells of a new post. */
export type PostAnalyticsData = Pick<
  PostCreationFields,
  | 'postCreatorId'
  | 'postCreatorName'
  | 'contextName'
  | 'numberOfChars'
  | 'mentions'
  | 'isPassive'
  | 'activationPostData'
  | 'activationType'
  | 'activationSubType'
  | 'tags'
> & { dealPostData?: PostCreationFields['dealPostData'] & { page?: DealPage } };

/** As the editor has built it. */
export type NewPost = CommandParams<'posts.create'> & { nationalityGroupId?: string };

type Creation = {
  data: NewPost;
  analyticsData?: PostAnalyticsData;
  additionalData?: AddedPost['additionalData'];
};

type Publishing = Creation & {
  dispatch: AppDispatch;
  /** Where the new post goes. */
  callback?: (added: AddedPost) => AppThunk<unknown>;
};

type CreationAnswer = ApiResponse<CommandAnswer<'posts.create'>>;

const ownsPage = (page: DealPage | undefined, publisherId?: string | null) =>
  Boolean(page?.isOwner || page?.owners?.some(({ userId }) => userId === publisherId));

function describe(
  data: NewPost,
  analyticsData: PostAnalyticsData,
  { id, communityId }: PostRecord,
): PostCreationFields {
  const { postType, postSubType, contextId, contextType, mediaGallery, nationalityGroupId, publisherId } = data;
  const { dealPostData, mentions } = analyticsData;
  return {
    ...analyticsData,
    success: true,
    postId: id,
    postType,
    postSubType,
    contextId,
    contextType,
    containsMedia: !isEmpty(mediaGallery),
    hasMentions: !isEmpty(mentions),
    isPassive: analyticsData.isPassive ?? false,
    ...(postType === postTypes.DEAL && {
      communityId,
      nationalityGroupId,
      isPageOwner: ownsPage(dealPostData?.page, publisherId),
    }),
  };
}

/** Creates a post on the server and hands it to `callback`. */
export async function createPostDispathcher(publishing: Publishing): Promise<CreationAnswer> {
  const { dispatch, data, analyticsData, callback = addPost, additionalData } = publishing;
  const { postCreation } = analytics.actionEvents;
  let answer: CreationAnswer;
  try {
    answer = await dispatch(apiCommand('posts.create', data));
  } catch (err) {
    postCreation({ success: false, failureReason: String(err) }).dispatch();
    throw err;
  }
  const post = answer.data.data;
  if (analyticsData) postCreation(describe(data, analyticsData, post)).dispatch();
  dispatch(callback({ post, additionalData }));
  return answer;
}

/** Publishes a post at once: it heads the loaded feeds of its context. */
export const createPost =
  (creation: Creation): AppThunk<Promise<CreationAnswer>> =>
  dispatch =>
    createPostDispathcher({ ...creation, dispatch });
