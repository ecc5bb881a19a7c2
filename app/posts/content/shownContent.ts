import type { ActedEntity } from '@/components/shared/entity/action/types';
import type { Actor } from '@/components/shared/entity/actors';
import type { MentionRecord } from '@/core/records/comment';
import type { AddressRecord, LinkRecord, MediaRecord } from '@/core/records/common';
import type { PostContext, PostRecord, SharedEntity, TemplateData } from '@/core/records/post';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { PostContentProps } from '../cardProps';

/** Where the body stands. */
export type ContentPlace = Omit<PostContentProps, 'post' | 'isWithoutFooter'> & {
  /** Inside a post that shares it. */
  isShared?: boolean;
  /** Between the lines that such a post draws around most things. */
  isInFrame?: boolean;
};

/** What the body of a card shows: a post, what a passive post tells of, or the entity that a post shares. */
export type ShownContent = {
  /** The record itself, for the button that acts on it. */
  record: ActedEntity;
  /** The same, where it is a post. */
  post?: PostRecord;
  /** A type of post or of entity. */
  type?: string;
  entityType: string;
  postType?: string;
  postSubType?: string;
  /** Where a post stands. */
  context?: PostContext;
  actor?: Actor | null;
  /** Neither to come nor closed. */
  isActive: boolean;
  title?: string | null;
  text?: string | null;
  mentions?: MentionRecord[];
  tags?: string[];
  privacyType?: string;
  media?: MediaRecord[];
  /** `media` may hold the first ones only. */
  totalMediaItems?: number;
  link?: LinkRecord | null;
  /** Of a page's website, or of what a passive post links to. */
  url?: string;
  location?: AddressRecord | null;
  /** Address of a picture of the place on a map. */
  mapUrl?: string;
  /** The neighborhoods in which the place lies. */
  inHood?: { neighborhoodId: string }[];
  startTime?: string;
  hostType?: string;
  template?: TemplateData;
};

export type ContentBodyProps = ContentPlace & {
  content: ShownContent;
  /** The post that tells of the content or shares it, if it isn't itself the content. */
  post: PostRecord;
};

export function getPostContent(post: PostRecord): ShownContent {
  const { payload = {}, context, actor, link, mapUrl, scheduledDate, mentions, tags } = post;
  const { postType, postSubType, templateData, active = true } = payload;
  const ofPost = { postType, postSubType, context, mapUrl, isActive: !scheduledDate && active };
  if (postType !== postTypes.PASSIVE_POST) {
    return {
      ...ofPost,
      record: post,
      post,
      type: postType,
      entityType: entityTypes.POST,
      actor,
      title: payload.title || undefined,
      text: payload.text || undefined,
      mentions,
      tags,
      media: payload.mediaGallery,
      totalMediaItems: payload.totalMediaItems,
      link,
      location: payload.location,
      inHood: post.inHood,
      template: templateData,
    };
  }
  const { entityType, entity } = templateData ?? {};
  return {
    ...ofPost,
    record: { ...entity, id: entity?.id ?? post.id },
    type: entityType ?? postType,
    entityType: entityType ?? entityTypes.POST,
    title: entity?.title || entity?.name,
    text: entity?.about || entity?.description || payload.text || undefined,
    media: entity?.media && [entity.media].flat(),
    link,
    url: entityType === entityTypes.PAGE ? entity?.website : link?.url,
    location: entity?.location ?? entity?.address,
  };
}

/** Nothing for a list, which has a card of its own, and for what the viewer may no longer see. */
export function getSharedContent(shared: SharedEntity, { scheduledDate }: PostRecord): ShownContent | undefined {
  if (!shared.entity) return undefined;
  const { entityType } = shared;
  const kind = { type: entityType, entityType, isActive: !scheduledDate };
  switch (shared.entityType) {
    case entityTypes.POST: {
      const { post } = shared.entity;
      // Of a post that was deleted here only its id is left.
      return post.payload && getPostContent(post);
    }
    case entityTypes.PAGE: {
      const { page } = shared.entity;
      const { name: title, about: text, media, website: url, address: location, tags, mapUrl } = page;
      return { ...kind, record: page, title, text, media: media && [media], url, location, tags, mapUrl };
    }
    case entityTypes.GROUP: {
      const { name: title, description: text, media, tags, privacyType } = shared.entity;
      return { ...kind, record: shared.entity, title, text, media: media && [media], tags, privacyType };
    }
    case entityTypes.EVENT: {
      const { name: title, media, address: location, tags, startTime, hostType } = shared.entity;
      return { ...kind, record: shared.entity, title, media: media && [media], location, tags, startTime, hostType };
    }
    default:
      return undefined;
  }
}
