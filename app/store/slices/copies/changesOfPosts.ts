import type { LinkRecord } from '@/core/records/common';
import type { MentionRecord, PostRecord } from '@/core/records/post';

import { changesOfEntities, type Reach } from './changesOfEntities';
import { setMark, thanks } from './marks';
import type { SharedPayloads } from './payloads';

/** The new content of an edited post; what a caller doesn't name stays. */
export type EditedPost = {
  id: string;
  payload?: PostRecord['payload'];
  link?: LinkRecord | null;
  mentionsList?: MentionRecord[];
  tags?: string[];
  postLocation?: unknown;
  contextCountryCode?: string[] | null;
  scheduledDate?: string | null;
};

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
    LIKE_POST: onPost((post, { liked, actor }: SharedPayloads['LIKE_POST']) => setMark(post, thanks, liked, actor)),
    BOOST_UP: onPost(boostBy(10)),
    BOOST_DOWN: onPost(boostBy(-10)),
    UPDATE_POST: onEdit,
    UPDATE_SCHEDULED_POST: onEdit,
    UPDATE_POST_MEDIA_GALLERY: onPost((post, { mediaGallery }: { postId: string; mediaGallery: unknown[] }) => {
      post.mediaGallery = mediaGallery;
    }),
    UPDATE_FRIENDSHIP_STATUS: onPost((post, { friendshipStatus }: { postId: string; friendshipStatus: number }) => {
      if (post.actor) post.actor.friendshipStatus = friendshipStatus;
    }),
  };
}

/** Left to the post page, which counts a comment as soon as it is written. */
export const countComments = <State>(reach: Reach<State>) => ({
  UPDATE_COMMENTS_COUNTER: (state: State, { postId, add }: { postId: string; add: number }) =>
    reach<PostRecord>(state, postId, post => {
      post.comments = (post.comments ?? 0) + add;
    }),
});
