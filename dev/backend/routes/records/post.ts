/*
 * Describes posts, comments, lists and list items for a viewer, and resolves any reference to a
 * record through describeEntity. The functions call one another in circles: a post may share a
 * list, its items carry posts, and comments nest in comments. The describe functions read the
 * world without changing it, taking world and viewer from the scope passed along. Permissions are
 * worked out per record from authorship, page ownership and admin roles. Missing entities give
 * undefined or are dropped from arrays.
 */
import { isAppAdmin } from '@/core/roles';
import {
  userPermissions,
  type UserPermission,
  entityTypes,
  passivePostSubTypes,
  postTypes,
} from '@/core/vocabulary/content';
import { listItemPermissions, listPermissions } from '@/core/vocabulary/lists';

import { describeEvent, describeHost } from './event';
import { describeGroup, isGroupAdmin } from './group';
import { describeMember } from './member';
import { describePage, describeReview } from './page';
import { describeActors, describeThanks, getSavers, isOf, type Scope } from './scope';
import type { Comment } from '../../world/comments';
import type { Reference } from '../../world/groups';
import { idOf } from '../../world/ids';
import type { List, ListItem } from '../../world/lists';
import { getMap } from '../../world/pictures';
import { neighborhoods } from '../../world/places';
import { getPublication, isWaiting, type Post } from '../../world/posts';

// Posts share lists, and lists hold deals and recommendations: what can hold the other stands together here.

const mentionTokens = /@(user|page|event|group|post|list):([0-9a-f]{24})/g;

/**
 * matchAll works on a copy of the pattern, so the shared global expression keeps no position
 * between calls. A token needs a listed type and 24 lowercase hex digits; other text after an @ is
 * ignored.
 */
const describeMentions = (scope: Scope, text: string) =>
  [...text.matchAll(mentionTokens)].flatMap(([, entityType = '', entityId = '']) => {
    const entity = describeEntity(scope, { entityType, entityId });
    // An entity that has gone, or whose record has no name, adds no mention. A token repeated in
    // the text gives a repeated mention, as nothing removes duplicates.
    return entity && 'name' in entity ? [{ entityType, entity: { id: entityId, name: String(entity.name) } }] : [];
  });

/** Comments on something, the oldest first. */
export const getComments = ({ world }: Scope, about: Reference): Comment[] =>
  [...world.comments.values()]
    .filter(comment => isOf(about)(comment.about))
    .sort((one, other) => one.createdAt.localeCompare(other.createdAt));

/** Whether the viewer has written it, or a page that the viewer owns. */
export const isOwn = ({ viewer, world }: Scope, author: Reference) =>
  author.entityId === viewer.id || Boolean(world.pages.get(author.entityId)?.owners.includes(viewer.id));

/** What the viewer may do with a comment. */
export const getCommentPermissions = (scope: Scope, { author }: Comment): UserPermission[] => [
  ...(isOwn(scope, author) ? [userPermissions.EDIT] : []),
  ...(isOwn(scope, author) || isAppAdmin(scope.viewer) ? [userPermissions.DELETE] : []),
];

/**
 * Calls describeComments for its replies, which calls back here for each of them, so the record
 * holds the whole tree below the comment.
 */
export function describeComment(scope: Scope, comment: Comment): object {
  const { id, text, media, createdAt, likers, author } = comment;
  return {
    id,
    text,
    media,
    eventTime: createdAt,
    actor: describeHost(scope, author),
    mentions: describeMentions(scope, text),
    liked: likers.includes(scope.viewer.id),
    likes: likers.length,
    hasPermissions: getCommentPermissions(scope, comment),
    comments: describeComments(scope, { entityType: entityTypes.COMMENT, entityId: id }),
  };
}

export const describeComments = (scope: Scope, about: Reference): object[] =>
  getComments(scope, about).map(comment => describeComment(scope, comment));

/**
 * Counts replies at every depth. Two comments, one of them with three replies, give (1 + 3) + (1 +
 * 0) = 5.
 */
const countComments = (scope: Scope, about: Reference): number =>
  getComments(scope, about).reduce(
    (sum, { id }) => sum + 1 + countComments(scope, { entityType: entityTypes.COMMENT, entityId: id }),
    0,
  );

/**
 * The shape of the result depends on the type: posts and pages are wrapped under their own key,
 * while other entities are spread into entity directly.
 */
function describeShared(scope: Scope, shared: Reference) {
  const entity = describeEntity(scope, shared);
  const { entityType, entityId } = shared;
  // When the shared entity has gone, its reference still goes out, without an entity field.
  if (!entity) return { entityType, entityId };
  if (entityType === entityTypes.POST) return { entityType, entityId, entity: { post: entity } };
  if (entityType === entityTypes.PAGE) {
    const follows = describeActors(scope, scope.world.pages.get(entityId)?.followers ?? []);
    return { entityType, entityId, entity: { page: entity, follows } };
  }
  // A shared list shows its three most voted items, since describeItems sorts by votes before the
  // slice.
  const items = entityType === entityTypes.LIST ? { items: describeItems(scope, entityId).slice(0, 3) } : {};
  return { entityType, entityId, entity: { ...entity, ...items } };
}

function describeTemplate(scope: Scope, { postSubType, templateData }: Post) {
  const { entityType, entityId, endTime } = templateData;
  // A string endTime marks a template with a deadline, and this test comes before the one on the
  // subtype.
  if (typeof endTime === 'string') {
    // Rounds up, so a started day counts as a whole one: 36 hours left are 1.5 days and give 2.
    // After the end the value is zero or negative.
    return { ...templateData, daysLeft: Math.ceil((Date.parse(endTime) - Date.now()) / 86_400_000) };
  }
  // The template of a new list item names an entity, which is replaced by its full record. Other
  // templates go out as they are stored.
  return postSubType === passivePostSubTypes.LIST_ITEM_CREATED
    ? { entityType, entity: describeEntity(scope, { entityType: String(entityType), entityId: String(entityId) }) }
    : templateData;
}

/** What the viewer may do with a post. */
export function getPermissions(scope: Scope, { author, context }: Post): UserPermission[] {
  const group = scope.world.groups.get(context?.entityId ?? '');
  // In a group isGroupAdmin decides who runs the place; for a post outside any group it is the
  // app's admins.
  const runs = group ? isGroupAdmin(scope, group) : isAppAdmin(scope.viewer);
  // Running a group allows deleting, pinning and highlighting, but not editing another's words:
  // EDIT needs authorship, ownership of the authoring page or the app admin role. HIGHLIGHT also
  // needs a group, as highlights are kept there.
  return [
    ...(isOwn(scope, author) || isAppAdmin(scope.viewer) ? [userPermissions.EDIT] : []),
    ...(isOwn(scope, author) || runs ? [userPermissions.DELETE] : []),
    ...(runs ? [userPermissions.PIN_POST] : []),
    ...(group && runs ? [userPermissions.HIGHLIGHT] : []),
  ];
}

/** Those who came to the author's community last. */
function describeNewMembers(scope: Scope, { communityId, templateData }: Post) {
  const since = String(templateData.minBetweenDate);
  // Dates are compared as strings, which gives the right order just as long as both sides use the
  // same sortable format. The bound itself is included.
  const all = [...scope.world.members.values()].filter(
    member => member.communityId === communityId && member.createdAt >= since,
  );
  // Sorting in place is harmless here because the filter has made a new array. The newest come
  // first, so the slice keeps the latest twelve.
  const latest = all.sort((one, other) => other.createdAt.localeCompare(one.createdAt)).slice(0, 12);
  return { data: latest.map(member => describeMember(member, scope.viewer)), totalCount: latest.length };
}

/** Where a post stands is a group or event, a neighborhood, or whoever has written it. */
function getContextName({ world }: Scope, { entityId }: Reference) {
  const member = world.members.get(entityId);
  // The trim removes the space left over when one of the names is an empty string.
  if (member) return `${member.firstName} ${member.lastName}`.trim();
  const named = world.groups.get(entityId) ?? world.events.get(entityId) ?? world.pages.get(entityId);
  // Neighborhoods are a fixed import rather than a table of the world, and are searched once the
  // other lookups have found nothing. An unknown id gives undefined.
  return (named ?? neighborhoods.find(({ id }) => id === entityId))?.name;
}

/**
 * Builds the full record, including a shared entity and the page, so it may call itself through
 * describeEntity when one post shares another.
 */
export function describePost(scope: Scope, post: Post): object {
  const { viewer, world } = scope;
  // Used for savers, comments and highlights alike. All three compare type and id together, so an
  // entity of another type with the same id is not mistaken for the post.
  const reference = { entityType: entityTypes.POST, entityId: post.id };
  const savers = getSavers(world, reference);
  const page = world.pages.get(post.pageId ?? '');
  const group = world.groups.get(post.context?.entityId ?? '');
  // Undefined when a page has written the post. The location is then undefined, and inHood rests
  // on the address alone.
  const author = world.members.get(post.author.entityId);
  const { address } = post;
  // A neighborhood counts for inHood if the address starts with its street or the author lives
  // there, so several may match. A post without an activationId has no similar posts, because the
  // first test in that filter fails. An empty title gives an empty slug, which becomes undefined.
  return {
    id: post.id,
    eventType: 'post',
    entityType: entityTypes.POST,
    actor: describeHost(scope, post.author),
    context: post.context
      ? {
          id: post.context.entityId,
          type: post.context.entityType,
          name: getContextName(scope, post.context),
          payload: {
            groupType: group?.groupType,
            privacyType: (group ?? world.events.get(post.context.entityId))?.privacyType,
          },
          entity: group && { id: group.id, name: group.name },
        }
      : undefined,
    eventTime: getPublication(post),
    createdAt: post.createdAt,
    scheduledDate: isWaiting(post) ? post.scheduledDate : undefined,
    edited: post.edited,
    pinned: post.pinned,
    saved: savers.includes(viewer.id),
    saves: savers.length,
    savers: describeActors(scope, savers),
    ...describeThanks(scope, post),
    comments: countComments(scope, reference),
    views: post.views,
    shares: 0,
    tags: post.tags,
    mentions: describeMentions(scope, post.text),
    link: post.link,
    hasPermissions: getPermissions(scope, post),
    highlighted: Boolean(group?.highlights.some(isOf(reference))),
    cq: post.cq,
    communityId: post.communityId ?? undefined,
    communityItem: post.communityId !== viewer.communityId,
    contextCountryCode: post.contextCountryCode,
    inHood: neighborhoods
      .filter(({ id, street }) => address?.fullAddress.startsWith(street) || id === author?.neighborhoodId)
      .map(({ id }) => ({ neighborhoodId: id })),
    postLocation: author?.destinationCity ?? undefined,
    mapUrl: address ? getMap(address.coordinates) : undefined,
    urlSlug: post.title.toLowerCase().replace(/\W+/g, '-') || undefined,
    newUsers: post.postSubType === passivePostSubTypes.COMMUNITY_JOINED ? describeNewMembers(scope, post) : undefined,
    numOfSimilarPosts: [...world.posts.values()].filter(
      ({ templateData }) => templateData.activationId && templateData.activationId === post.templateData.activationId,
    ).length,
    sharedEntity: post.shared ? describeShared(scope, post.shared) : undefined,
    payload: {
      postType: post.postType,
      postSubType: post.postSubType ?? undefined,
      title: post.title,
      text: post.text,
      tags: post.tags,
      mediaGallery: post.media,
      totalMediaItems: post.media.length,
      location: address,
      googlePlaceId: address ? (post.placeId ?? idOf('place', address.fullAddress)) : undefined,
      pageId: post.pageId ?? undefined,
      page: page && describePage(scope, page),
      active: post.active,
      templateData: describeTemplate(scope, post),
    },
  };
}

/** A live post of a kind about a page, for those who list the page. */
const findPostAbout = ({ world }: Scope, pageId: string, postType: string) =>
  [...world.posts.values()].find(post => post.pageId === pageId && post.postType === postType && post.active);

/**
 * The default idx serves callers that describe a single item outside its list; describeItems
 * passes the real position.
 */
export function describeListItem(scope: Scope, item: ListItem, idx = 0): object {
  const { viewer, world } = scope;
  const page = world.pages.get(item.pageId ?? '');
  const reference = { entityType: entityTypes.LIST_ITEM, entityId: item.id };
  // An item without a page skips both searches. For one with a page, findPostAbout takes the first
  // active post of the kind in the order of the posts table.
  const deal = page && findPostAbout(scope, page.id, postTypes.DEAL);
  const recommendation = page && findPostAbout(scope, page.id, postTypes.RECOMMENDATION);
  // The item's creator or an app admin. Creating the list gives no rights over the items others
  // added.
  const mayEdit = item.creatorId === viewer.id || isAppAdmin(viewer);
  const comments = getComments(scope, reference);
  // An item's own media win; the page's media stand in just when the item has none, wrapped in an
  // array to keep the shape. The location likewise prefers the item's own over the page's address.
  // Without a deal the field is an empty object, while a missing recommendation is undefined.
  return {
    id: item.id,
    idx,
    listId: item.listId,
    name: item.title,
    listName: world.lists.get(item.listId)?.name,
    title: item.title,
    description: item.description,
    media: item.media.length > 0 || !page ? item.media : [page.media],
    pageId: item.pageId ?? undefined,
    googlePlaceId: page?.googlePlaceId ?? undefined,
    location: item.location ?? page?.address ?? undefined,
    link: item.link ?? undefined,
    creator: describeActors(scope, [item.creatorId])[0],
    voters: describeActors(scope, item.voters),
    totalVotes: item.voters.length,
    voted: item.voters.includes(viewer.id),
    comments: comments.map(({ id }) => id),
    totalComments: comments.length,
    createdAt: item.createdAt,
    isSaved: getSavers(world, reference).includes(viewer.id),
    phones: page?.phones ?? [],
    hasPermissions: mayEdit ? [listItemPermissions.EDIT, listItemPermissions.DELETE] : [],
    page: page && { ...describePage(scope, page), category: { name: page.tags[0] } },
    deal: deal ? describePost(scope, deal) : {},
    recommendation: recommendation && describePost(scope, recommendation),
  };
}

/** The items of a list, the most voted first, or only those of one community. */
export const getItems = ({ world }: Scope, listId: string, communityId?: string): ListItem[] =>
  [...world.listItems.values()]
    .filter(item => item.listId === listId && (!communityId || item.communityId === communityId))
    .sort((one, other) => other.voters.length - one.voters.length);

/**
 * The index is taken after filtering and sorting, so idx is the rank among the items returned. An
 * item third in the whole list may be 0 when one community is asked for.
 */
export const describeItems = (scope: Scope, listId: string, communityId?: string) =>
  getItems(scope, listId, communityId).map((item, index) => describeListItem(scope, item, index));

/**
 * A Set keeps the order of first appearance. With items sorted by votes, the contributor of the
 * most voted item comes first, and nobody appears twice.
 */
const getContributors = (items: ListItem[]) => [...new Set(items.map(({ creatorId }) => creatorId))];

/**
 * Two items by the same member with 3 and 1 votes give 2 items, 4 votes and 1 contributor. A
 * member who voted for both counts twice among the votes.
 */
export const countItems = (items: ListItem[]) => ({
  totalItems: items.length,
  totalVotes: items.reduce((sum, { voters }) => sum + voters.length, 0),
  totalContributors: getContributors(items).length,
});

/** The whole list's counts, and those of one community when it was asked for. */
export const describeTotals = (scope: Scope, listId: string, communityId?: string) => ({
  ...countItems(getItems(scope, listId)),
  filteredTotals: communityId ? countItems(getItems(scope, listId, communityId)) : {},
});

export function describeList(scope: Scope, list: List, communityId?: string) {
  const { viewer, world } = scope;
  // isFeatured is taken out under an unused name to keep it from the record, and context because
  // it goes out in another shape.
  const { creatorId, context, isFeatured: _isFeatured, ...fields } = list;
  // Holds the items of all communities even when communityId is given; just filteredTotals narrows
  // to that community.
  const items = getItems(scope, list.id);
  const savers = getSavers(world, { entityType: entityTypes.LIST, entityId: list.id });
  const mayEdit = creatorId === viewer.id || isAppAdmin(viewer);
  // The address of the most voted item whose page has one. Falling back to [] lets flatMap drop
  // items without a page or address, so the result is undefined when none has any.
  const place = items.flatMap(({ pageId }) => world.pages.get(pageId ?? '')?.address ?? [])[0];
  // The counts are spread after the list's own fields, so computed totals replace stored ones of
  // the same name. Anyone may add to a collaborative list, whereas editing and deleting stay with
  // its creator and app admins.
  return {
    ...fields,
    ...describeTotals(scope, list.id, communityId),
    entityType: entityTypes.LIST,
    nationalityGroupId: list.communityId ? undefined : list.nationalityGroupId,
    context: context && { id: context.entityId, type: context.entityType },
    creator: describeActors(scope, [creatorId])[0],
    contributors: describeActors(scope, getContributors(items)).map(actor => ({ ...actor, fullname: actor.name })),
    mapUrl: place && { wide: getMap(place.coordinates) },
    isSaved: savers.includes(viewer.id),
    totalSaves: savers.length,
    savers: describeActors(scope, savers),
    hasPermissions: [
      ...(list.collaborative || mayEdit ? [listPermissions.ADD] : []),
      ...(mayEdit ? [listPermissions.EDIT, listPermissions.DELETE] : []),
    ],
  };
}

/** Whatever a reference stands for; nothing when it has gone. */
export function describeEntity(
  scope: Scope,
  { entityType, entityId }: Reference,
): (object & { id?: string }) | undefined {
  const { members, posts, lists, listItems, groups, events, pages, comments, reviews } = scope.world;
  // Looks the id up in one table and runs the describer just on a hit, so describers never receive
  // undefined.
  const describe = <Entity>(table: Map<string, Entity>, record: (scope: Scope, entity: Entity) => object) => {
    const entity = table.get(entityId);
    return entity && record(scope, entity);
  };
  // The values are functions, so building the table describes nothing; just the entry asked for
  // runs. Some describers are wrapped because they take the viewer instead of the scope, or, as
  // with reviews, to nest the record under a key.
  const describers: Record<string, () => object | undefined> = {
    [entityTypes.USER]: () => describe(members, (_, member) => describeMember(member, scope.viewer)),
    [entityTypes.POST]: () => describe(posts, describePost),
    [entityTypes.LIST]: () => describe(lists, (_, list) => describeList(scope, list)),
    [entityTypes.LIST_ITEM]: () => describe(listItems, (_, item) => describeListItem(scope, item)),
    [entityTypes.GROUP]: () => describe(groups, describeGroup),
    [entityTypes.EVENT]: () => describe(events, describeEvent),
    [entityTypes.PAGE]: () => describe(pages, describePage),
    [entityTypes.COMMENT]: () => describe(comments, describeComment),
    [entityTypes.REVIEW]: () => describe(reviews, (_, review) => ({ review: describeReview(scope, review) })),
  };
  // An unknown type has no entry, and the optional call then gives undefined, just as for an
  // entity that has gone.
  return describers[entityType]?.();
}

/** Elements of a mixed list; what has gone is left out. */
export const describeEntries = (scope: Scope, references: readonly Reference[]) =>
  references.flatMap(({ entityType, entityId }) => {
    // The order of the references is kept. Extra fields on a reference, such as tags, are not
    // passed on.
    const entity = describeEntity(scope, { entityType, entityId });
    return entity ? [{ entityType, entityId, entity }] : [];
  });
