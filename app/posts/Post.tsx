import { createElement, useState, type ComponentType } from 'react';

import type { PostRecord } from '@/core/records/post';
import { passivePostSubTypes, postTypes } from '@/core/vocabulary/content';

import { ActivationPost } from './activation/ActivationPost';
import type { PostProps } from './cardProps';
import { JoinedYourCommunityPost } from './content/JoinedYourCommunityPost';
import { GalleryPost } from './photoSharing/GalleryPost';
import { PollPost } from './poll/PollPost';
import { getSharedPoll } from './poll/sharedPoll';
import { StandardPost } from './StandardPost';

const { PASSIVE_POST, INTRODUCTION, ACTIVATION } = postTypes;
const { COMMUNITY_JOINED, INSTAGRAM_CONNECT, LIST_ITEM_CREATED } = passivePostSubTypes;

/** Introductions have a card of their own, which feeds draw themselves. */
const supportedPostTypes: (string | undefined)[] = Object.values(postTypes).filter(type => type !== INTRODUCTION);

/** The first answers, and a way to all. */
const ShortPoll = ({ data, originType }: PostProps) => (
  <PollPost data={data} originType={originType} maxVisibleItems={4} />
);

function findCard(post: PostRecord): ComponentType<PostProps> {
  const { postType, postSubType } = post.payload ?? {};
  const passive = postType === PASSIVE_POST ? postSubType : undefined;
  if (passive === COMMUNITY_JOINED) return JoinedYourCommunityPost;
  if (getSharedPoll(post)) return ShortPoll;
  if (postType === ACTIVATION) return ActivationPost;
  return passive === INSTAGRAM_CONNECT ? GalleryPost : StandardPost;
}

/** One post as a card, wherever a list or a preview shows posts. */
export function Post(props: PostProps) {
  // What members do with a post doesn't make another card of it.
  const [card] = useState(() => findCard(props.data));
  const { postType, postSubType } = props.data.payload ?? {};
  if (!supportedPostTypes.includes(postType) || postSubType === LIST_ITEM_CREATED) return null;
  return createElement(card, props);
}
