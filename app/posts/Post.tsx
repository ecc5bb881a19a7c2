import { createElement, useState, type ComponentType } from 'react';

import type { PostRecord } from '@/core/records/post';
import { passivePostSubTypes, postTypes } from '@/core/vocabulary/content';

import type { PostProps } from './cardProps';
import { JoinedYourCommunityPost } from './content/JoinedYourCommunityPost';
import { StandardPost } from './StandardPost';

const { PASSIVE_POST, INTRODUCTION } = postTypes;
const { COMMUNITY_JOINED, LIST_ITEM_CREATED } = passivePostSubTypes;

/** Introductions have a card of their own, which feeds draw themselves. */
const supportedPostTypes: (string | undefined)[] = Object.values(postTypes).filter(type => type !== INTRODUCTION);

function findCard({ payload = {} }: PostRecord): ComponentType<PostProps> {
  const { postType, postSubType } = payload;
  if (postType === PASSIVE_POST && postSubType === COMMUNITY_JOINED) return JoinedYourCommunityPost;
  return StandardPost;
}

/** One post as a card, wherever a list or a preview shows posts. */
export function Post(props: PostProps) {
  // What members do with a post doesn't make another card of it.
  const [card] = useState(() => findCard(props.data));
  const { postType, postSubType } = props.data.payload ?? {};
  if (!supportedPostTypes.includes(postType) || postSubType === LIST_ITEM_CREATED) return null;
  return createElement(card, props);
}
