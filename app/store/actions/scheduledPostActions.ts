import type { PostRecord } from '@/core/records/post';
import { feedEventTypes } from '@/core/vocabulary/content';

import { handleNormalizedData } from '../normalisation/handleNormalizedData';
import { apiCommand } from '../requests/apiCommand';
import type { AppThunk } from '../thunk';
import { addPost } from './postActions';
import { createPostDispathcher } from './postPageActions';

/** A post with a date to come stands in the list of scheduled posts, and in no feed. */

export const addScheduledPost =
  ({ post }: { post: PostRecord }): AppThunk =>
  dispatch => {
    const newPost = { ...post, eventType: feedEventTypes.POST };
    handleNormalizedData({ data: [newPost], normalizedSchema: 'FEED', dispatch });
    dispatch({ type: 'ADD_SCHEDULED_POST', payload: { newPost } });
  };

type Creation = Omit<Parameters<typeof createPostDispathcher>[0], 'dispatch' | 'callback'>;

export const createScheduledPost =
  (creation: Creation): AppThunk<ReturnType<typeof createPostDispathcher>> =>
  dispatch =>
    createPostDispathcher({ ...creation, dispatch, callback: addScheduledPost });

/** Shows what the editor has saved. Without its date the post is published, and heads the feeds. */
export const updateScheduledPost =
  ({ postId, post }: { postId: string; post: PostRecord }): AppThunk =>
  dispatch => {
    const { id, payload, link, mentions: mentionsList, tags, scheduledDate, postLocation, contextCountryCode } = post;
    if (scheduledDate) {
      const edited = { id, payload, link, mentionsList, tags, scheduledDate, postLocation, contextCountryCode };
      dispatch({ type: 'UPDATE_SCHEDULED_POST', payload: edited });
      return;
    }
    dispatch({ type: 'DELETE_SCHEDULED_POST', payload: { postId } });
    dispatch(addPost({ post }));
  };

export const deleteScheduledPost =
  ({ postId }: { postId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('posts.delete', { postId, isScheduled: true }));
    dispatch({ type: 'DELETE_SCHEDULED_POST', payload: { postId } });
  };
