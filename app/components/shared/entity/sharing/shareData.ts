import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { listViewTypes } from '@/core/vocabulary/lists';
import { navigationService } from '@/shell/navigation/navigationService';

import type { Actor } from '../actors';

type SharedRecord = {
  id?: string;
  name?: string;
  urlSlug?: string | null;
  viewType?: string;
  /** A shared post, or page, stands in a wrapper. */
  post?: { id?: string; payload?: { postType?: string } } | null;
  page?: { id?: string; urlSlug?: string | null; creator?: Actor | null } | null;
};

/** A post, or another entity as `wrapWithSharedPostData` dresses it. */
export type ShareableEntity = {
  id?: string;
  name?: string;
  entityType?: string;
  urlSlug?: string | null;
  tags?: readonly string[] | null;
  actor?: Actor | null;
  creator?: Actor | null;
  hosts?: readonly Actor[] | null;
  context?: { type?: string; name?: string; payload?: { privacyType?: string } } | null;
  payload?: {
    postType?: string;
    title?: string | null;
    inactive?: unknown;
    page?: { id?: string; name?: string } | null;
  };
  sharedEntity?: { entityId?: string; entityType?: string; entity?: SharedRecord | null } | null;
  sharedEntityType?: string;
};

export type ShareOrigin = {
  /** One of `originTypes`. */
  originType?: string;
  /** One of `componentNamesForAnalytics`. */
  componentName?: string;
  /** In place of the screen on show. */
  screenName?: string;
};

/** What analytics and the share sheet are told of a shared thing. */
export function describeShare(entity: ShareableEntity, { originType, componentName, screenName }: ShareOrigin) {
  const { payload, sharedEntity, actor, creator, context } = entity;
  const shared = sharedEntity?.entity;
  const [host] = entity.hosts ?? [];
  const actingFirst = actor ?? creator ?? host;
  const creatingFirst = creator ?? actor ?? host;
  return {
    actorId: actingFirst?.id,
    actorName: actingFirst?.name,
    entityType: sharedEntity?.entityType ?? entity.entityType ?? entityTypes.POST,
    entitySubType: shared?.post?.payload?.postType ?? payload?.postType,
    entityId: sharedEntity?.entityId ?? entity.id,
    entityName:
      shared?.name ?? shared?.page?.creator?.name ?? entity.name ?? payload?.title ?? actor?.name ?? context?.name,
    creatorName: creatingFirst?.name,
    creatorId: creatingFirst?.id,
    themes: entity.tags,
    screenCollection: originType,
    screenName: screenName ?? navigationService.getCurrentRouteName(),
    componentName,
    urlSlug: shared?.urlSlug ?? shared?.page?.urlSlug ?? entity.urlSlug,
    pageId: payload?.page?.id,
    pageName: payload?.page?.name,
  };
}

export type ShareData = ReturnType<typeof describeShare>;

/** Dresses a page, group, event or list as a post that shares it. What the entity has itself stays. */
export const wrapWithSharedPostData = <Entity extends { id: string }>({
  entity,
  entityType,
}: {
  entity: Entity;
  entityType: string;
}) => ({
  payload: { postType: postTypes.SHARE },
  sharedEntity: { entityId: entity.id, entityType },
  sharedEntityType: entityType,
  ...entity,
});

const contextsWithPrivacy: (string | undefined)[] = [entityTypes.GROUP, entityTypes.EVENT];
const neverShared: (string | undefined)[] = [postTypes.PASSIVE_POST, postTypes.INTRODUCTION];

/** Whether a control for sharing is offered. */
export function canBeShared({ sharedEntity, context, payload }: ShareableEntity) {
  if (sharedEntity?.entity?.viewType === listViewTypes.POLL) return false;
  if (context?.type === entityTypes.POST && payload?.inactive) return false;
  if (contextsWithPrivacy.includes(context?.type)) return context?.payload?.privacyType !== groupPrivacyType.PRIVATE;
  return !neverShared.includes(payload?.postType);
}

/** What a new share post is about: what a post shares, or else the entity itself. */
export function getSharedThing(entity: ShareableEntity) {
  const { payload, sharedEntity } = entity;
  const shared = sharedEntity?.entity;
  const isShare = payload?.postType === postTypes.SHARE;
  const inWrapper =
    isShare &&
    ((sharedEntity?.entityType === entityTypes.POST && shared?.post) ||
      (sharedEntity?.entityType === entityTypes.PAGE && shared?.page));
  return {
    sharedEntity: inWrapper || shared || entity,
    sharedEntityType: (isShare ? sharedEntity?.entityType : undefined) ?? entity.sharedEntityType ?? entityTypes.POST,
  };
}
