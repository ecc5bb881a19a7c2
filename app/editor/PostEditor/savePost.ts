import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { numericShareTypes, shareTypes } from '@/core/vocabulary/sharing';
import { hidePost, updatePost } from '@/store/actions/postActions';
import { createPost } from '@/store/actions/postPageActions';
import { createScheduledPost, updateScheduledPost } from '@/store/actions/scheduledPostActions';
import { apiCommand } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { buildNewPost, buildPostEdit, describeNewPost, type WrittenPost } from './postBodies';

const pluralTypes: Partial<Record<string, string>> = {
  [entityTypes.POST]: 'posts',
  [entityTypes.GROUP]: 'groups',
  [entityTypes.LIST]: 'lists',
  [entityTypes.EVENT]: 'events',
  [entityTypes.PAGE]: 'pages',
};

/** Publishes a new post, now or on its date. Gives its id. */
export const submitCreatePost =
  (written: WrittenPost): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { params, form } = written;
    const { activation, activationId } = params.postData ?? {};
    const creation = {
      data: buildNewPost(written, getState()),
      analyticsData: describeNewPost(written, getState()),
      additionalData: activation ? { activation } : {},
    };
    try {
      const { data } = await dispatch(form.scheduledDate ? createScheduledPost(creation) : createPost(creation));
      if (form.postType === postTypes.SHARE) {
        const { sharedEntityType = '', sharedEntity } = params;
        const entityType = pluralTypes[sharedEntityType];
        const shareType = numericShareTypes[shareTypes.VARDUM];
        analytics.actionEvents.share({ entityType, entityId: sharedEntity?.id, shareType }).dispatch();
      }
      if (form.postType === postTypes.ACTIVATION && activationId) dispatch(hidePost(activationId));
      return data.data.id;
    } catch (error) {
      analytics.actionEvents.postCreation({ success: false, failureReason: String(error) }).dispatch();
      throw error;
    }
  };

/** Saves what the member has changed, and shows it wherever the post is loaded. */
export const submitEditPost =
  (written: WrittenPost): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { form, postData, contextCountryCode } = written;
    const { postId: _, postType, isScheduled, ...changes } = buildPostEdit(written, getState());
    const postId = postData.id ?? '';
    const page = form.page ?? postData.page;
    const facts = {
      postId,
      postType,
      extraAnalyticsData: postType === postTypes.DEAL ? { page, title: form.title } : {},
    };
    const { postEdit } = analytics.actionEvents;
    try {
      const { data } = await dispatch(apiCommand('posts.edit', { postId, postType, isScheduled, ...changes }));
      postEdit({ ...facts, success: true, delta: Object.keys(changes).join(', ') }).dispatch();
      const post = data.data;
      const { payload, link, mentions: mentionsList, tags, postLocation } = post;
      if (postData.scheduledDate) dispatch(updateScheduledPost({ postId, post }));
      else dispatch(updatePost({ id: postId, payload, link, mentionsList, tags, postLocation, contextCountryCode }));
      return postId;
    } catch (error) {
      postEdit({ ...facts, success: false, failureReason: String(error) }).dispatch();
      throw error;
    }
  };
