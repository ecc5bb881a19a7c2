import type { PostRecord } from '@/core/records/post';

import { changesOfEntities, type Reach } from './changesOfEntities';
import { setMark, thanks } from './marks';
import type { ActionPayloads } from '../../actionTypes';

type EditedPost = ActionPayloads['UPDATE_POST'];

function edit(post: PostRecord, edited: EditedPost) {
  const { id, mentionsList, contextCountryCode, scheduledDate, ...content } = edited;
  Object.assign(post, content, { edited: true });
  if (mentionsList) post.mentions = mentionsList;
  if (contextCountryCode) post.contextCountryCode = contextCountryCode;
  // A post that had a date and is edited without one has been published.
  if (post.scheduledDate) post.scheduledDate = scheduledDate;
}

const boostBy = (points: number) => (post: PostRecord) => {
  post.cq = (post.cq ?? 0) + points;
};

/** What happens to posts, and to the entities that they share, for a slice that holds copies of posts. */
export function changesOfPosts<State>(reach: Reach<State>) {
  const onPost =
    <Payload extends { postId: string }>(change: (post: PostRecord, payload: Payload) => void) =>
    (state: State, payload: Payload) =>
      reach<PostRecord>(state, payload.postId, post => change(post, payload));

  const onEdit = (state: State, edited: EditedPost) => reach<PostRecord>(state, edited.id, post => edit(post, edited));

  return {
    ...changesOfEntities(reach),
    LIKE_POST: onPost((post, { liked, actor }: ActionPayloads['LIKE_POST']) => setMark(post, thanks, liked, actor)),
    BOOST_UP: onPost(boostBy(10)),
    BOOST_DOWN: onPost(boostBy(-10)),
    PIN_POST: onPost((post, { pinned }: ActionPayloads['PIN_POST']) => {
      post.pinned = pinned;
    }),
    UPDATE_POST: onEdit,
    UPDATE_SCHEDULED_POST: onEdit,
    UPDATE_POST_MEDIA_GALLERY: onPost((post, { mediaGallery }: ActionPayloads['UPDATE_POST_MEDIA_GALLERY']) => {
      post.mediaGallery = mediaGallery;
    }),
    UPDATE_FRIENDSHIP_STATUS: onPost((post, { friendshipStatus }: ActionPayloads['UPDATE_FRIENDSHIP_STATUS']) => {
      if (post.actor) post.actor.friendshipStatus = friendshipStatus;
    }),
  };
}

/** Left to the post page, which counts a comment as soon as it is written. */
export const countComments = <State>(reach: Reach<State>) => ({
  UPDATE_COMMENTS_COUNTER: (state: State, { postId, add }: ActionPayloads['UPDATE_COMMENTS_COUNTER']) =>
    reach<PostRecord>(state, postId, post => {
      post.comments = (post.comments ?? 0) + add;
    }),
});
