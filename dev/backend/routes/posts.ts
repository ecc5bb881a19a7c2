/*
 * Serves posts and comments: listing, writing, editing, liking, pinning, hiding and deleting them.
 * A request's body is turned into stored fields by readPost, which writing and editing share, and
 * the stored records in the world's maps are then changed in place. Edits and deletions first go
 * through findAllowed or findAllowedComment, which check the viewer's permissions on the record
 * found. New posts and comments are stored and then announced to others, and answers are described
 * anew from the changed record for the viewer.
 */
import { isAppAdmin } from '@/core/roles';
import { userPermissions, type UserPermission, entityTypes } from '@/core/vocabulary/content';
import { notificationsEventTypes } from '@/core/vocabulary/notifications';

import type { Route } from '../route';
import { tellOfPost } from './alerts';
import { allow, done, find, get, given, page, post, put, remove, sent, split, type Asked, getMember } from './asked';
import { isOpenTo } from './records/group';
import {
  describeComment,
  describeComments,
  describePost,
  getCommentPermissions,
  getPermissions,
  isOwn,
} from './records/post';
import { describeActors, getSavers } from './records/scope';
import { tell } from './tell';
import { getPosts, newestFirst } from './wantedPosts';
import type { Comment } from '../world/comments';
import { findAddress } from '../world/directory';
import type { Reference } from '../world/groups';
import { getSentPicture, type Picture } from '../world/pictures';
import { neighborhoods } from '../world/places';
import { createPost, isWaiting, postId, type Post } from '../world/posts';

type SentMedia = { mediaUrl: string; extraInfo?: object | null };

type SentTemplate = Record<string, unknown> & { entity?: { id: string } };

/**
 * A change may send only some of these, so readPost takes them as partial. Null and undefined
 * differ there: a null text or title becomes an empty string, while undefined marks a field that
 * wasn't sent.
 */
type SentPost = {
  text: string | null;
  title: string | null;
  postType: string;
  postSubType: string;
  tags: string;
  templateData: SentTemplate | null;
  mediaGallery: SentMedia[] | null;
  locationId: string | null;
  pageId: string;
  scrapedUrlId: string | null;
  scheduledDate: string | null;
  /** It was waiting for its date: without one it is published now. */
  isScheduled: boolean;
  active: boolean;
  contextCountryCode: string[];
  contextId: string;
  contextType: string;
  sharedEntityId: string | null;
  sharedEntityType: string | null;
  publisherId: string;
  publisherType: string;
};

/** A post with which the viewer may do this. */
function findAllowed(asked: Asked, permission: UserPermission) {
  // Callers assign straight into the post returned and don't put it back in the map, so this has
  // to hand out the stored record and not a copy.
  const found = findPost(asked);
  allow(getPermissions(asked, found).includes(permission));
  return found;
}

function findAllowedComment(asked: Asked, permission: UserPermission) {
  const found = findComment(asked);
  allow(getCommentPermissions(asked, found).includes(permission));
  return found;
}

/**
 * Both halves are needed: a type without an id, or an empty string for either, gives null rather
 * than half a reference.
 */
const referTo = (entityType?: string | null, entityId?: string | null): Reference | null =>
  entityType && entityId ? { entityType, entityId } : null;

/**
 * A gallery sent as null becomes an empty list. A gallery that wasn't sent doesn't get here,
 * because readPost checks for undefined first.
 */
const getPictures = (media: SentMedia[] | null): Picture[] =>
  (media ?? []).map(({ mediaUrl, extraInfo }) => getSentPicture(mediaUrl, extraInfo));

/** The entity that a post tells of comes back as it was described. */
const getTemplate = ({ entity, ...data }: SentTemplate) => (entity ? { ...data, entityId: entity.id } : data);

/** What a new post and a changed one may tell alike. */
const readPost = ({ world }: Asked, body: Partial<SentPost>): Partial<Post> =>
  given({
    text: body.text === null ? '' : body.text,
    title: body.title === null ? '' : body.title,
    postType: body.postType,
    postSubType: body.postSubType,
    tags: body.tags === undefined ? undefined : split(body.tags),
    templateData: body.templateData ? getTemplate(body.templateData) : undefined,
    media: body.mediaGallery === undefined ? undefined : getPictures(body.mediaGallery),
    address: body.locationId === undefined ? undefined : findAddress(world.pages, body.locationId),
    placeId: body.locationId,
    link: body.scrapedUrlId === undefined ? undefined : (world.links.get(body.scrapedUrlId ?? '') ?? null),
    pageId: body.pageId,
    scheduledDate: body.isScheduled ? (body.scheduledDate ?? null) : body.scheduledDate,
    active: body.active,
    contextCountryCode: body.contextCountryCode,
  });

/** Who is to be named: the viewer, or a page that the viewer may speak for. */
function getAuthor(asked: Asked, { publisherType, publisherId }: { publisherType?: string; publisherId?: string }) {
  // Without a full publisher reference the viewer is the author. A named publisher has to be the
  // viewer's own, unless the viewer is an app admin.
  const author = referTo(publisherType, publisherId) ?? { entityType: entityTypes.USER, entityId: asked.viewer.id };
  allow(isOwn(asked, author) || isAppAdmin(asked.viewer));
  return author;
}

function write(asked: Asked) {
  const { viewer, world } = asked;
  const body = sent<SentPost>(asked);
  const context = referTo(body.contextType, body.contextId);
  // The empty string stands in for a post without a context, so that no group is found and the
  // check below passes. When the context is a group, the viewer must be able to write there.
  const group = world.groups.get(context?.entityId ?? '');
  allow(!group || isOpenTo({ viewer }, group));
  const created = createPost({
    id: world.createId(),
    author: getAuthor(asked, body),
    context,
    shared: referTo(body.sharedEntityType, body.sharedEntityId),
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...readPost(asked, body),
  });
  // Both the group check and the author check run before this line, the second while the object is
  // being built, so a refused post is never stored.
  world.posts.set(created.id, created);
  tellOfPost(world, created);
  return { data: describePost(asked, created) };
}

/** A member's thanks, or likes, in a list of ids with the newest first. */
function like(likers: string[], memberId: string, isLiked: boolean) {
  // The old entry is taken out before a new one is added, so liking twice leaves one entry, now at
  // the front. With ['a', 'b'], a like by 'b' gives ['b', 'a'] and an unlike gives ['a']. The list
  // is changed in place because it belongs to the stored record.
  const place = likers.indexOf(memberId);
  if (place >= 0) likers.splice(place, 1);
  if (isLiked) likers.unshift(memberId);
}

/** A review's post answers to the review's id too. */
const findPost = ({ params: { postId: id = '' }, world }: Asked) =>
  find(world.posts, world.reviews.has(id) ? postId(id) : id);
const findComment = ({ params, world }: Asked) => find(world.comments, params.commentId);

/**
 * Makes the handlers for both directions: true for the route that adds a like, false for the one
 * that removes it. Either can be repeated with the same result.
 */
const setLike = (isLiked: boolean) => (asked: Asked) => {
  like(findPost(asked).likers, asked.viewer.id, isLiked);
  return done();
};

const setCommentLike = (isLiked: boolean) => (asked: Asked) => {
  like(findComment(asked).likers, asked.viewer.id, isLiked);
  return done();
};

/**
 * Makes a handler that sets fixed fields. The permission is checked while the arguments of
 * Object.assign are evaluated, so nothing is written when it is missing, and the answer describes
 * the post after the change.
 */
const change = (permission: UserPermission, fields: Partial<Post>) => (asked: Asked) =>
  done(describePost(asked, Object.assign(findAllowed(asked, permission), fields)));

type SentComment = {
  entityType: string;
  entityId: string;
  text: string;
  mediaUrl: string | null;
  extraMediaInfo: object | null;
  publisherType: string;
  publisherId: string;
};

/** Whoever has written a post hears of the comments on it, and the writer of a comment of the replies. */
function tellOfComment({ world, viewer }: Asked, { id, about }: Comment) {
  // A comment's entityId may name a post or another comment, so both maps are tried, posts first.
  const answered = world.posts.get(about.entityId) ?? world.comments.get(about.entityId);
  // Nobody is told when the id leads to neither, or when the author is not a user but, say, a
  // page.
  if (answered?.author.entityType !== entityTypes.USER) return;
  const eventAction = world.posts.has(about.entityId) ? 'post' : 'comment';
  const news = { eventType: notificationsEventTypes.COMMENTS, eventAction };
  tell(
    world,
    answered.author.entityId,
    { ...news, about: { entityType: entityTypes.COMMENT, entityId: id } },
    viewer.id,
  );
}

function comment(asked: Asked) {
  const { world } = asked;
  // What remains in body is the publisher's type and id, which getAuthor reads below.
  const { entityType = '', entityId = '', text = '', mediaUrl, extraMediaInfo, ...body } = sent<SentComment>(asked);
  const created: Comment = {
    id: world.createId(),
    author: getAuthor(asked, body),
    about: { entityType, entityId },
    text,
    media: mediaUrl ? getSentPicture(mediaUrl, extraMediaInfo) : null,
    createdAt: new Date().toISOString(),
    likers: [],
  };
  world.comments.set(created.id, created);
  tellOfComment(asked, created);
  return done(describeComment(asked, created));
}

/** The distinct values of a field of some posts, in the order met. */
const distinct = (values: (string | undefined)[]) => [...new Set(values.filter(Boolean))];

/**
 * Fixed paths such as '/posts/distinctTags' stand before '/posts/:postId', whose pattern they fit
 * as well; keep that order for a router that takes the first match.
 */
export const postRoutes: Route[] = [
  get('/posts', asked => page(asked, getPosts(asked), each => describePost(asked, each))),
  get('/posts/distinctTags', asked => ({ data: distinct(getPosts(asked).flatMap(({ tags }) => tags)) })),
  get('/posts/hoods', asked => {
    // A neighborhood is kept when the full address of at least one post found begins with its
    // street. A post without an address becomes an empty string, which begins with no named
    // street.
    const addresses = getPosts(asked).map(({ address }) => address?.fullAddress ?? '');
    const found = neighborhoods.filter(({ street }) => addresses.some(address => address.startsWith(street)));
    return page(asked, found);
  }),
  get('/posts/saved/:userId', asked => {
    const { world } = asked;
    const memberId = getMember(asked).id;
    const isSaved = ({ id }: Post) =>
      getSavers(world, { entityType: entityTypes.POST, entityId: id }).includes(memberId);
    // Filtering comes before paging, so that pages are filled with saved posts only.
    return page(asked, getPosts(asked).filter(isSaved), each => describePost(asked, each));
  }),
  get('/scheduledPosts', asked =>
    page(
      asked,
      newestFirst(asked.world).filter(each => isWaiting(each) && isOwn(asked, each.author)),
      each => describePost(asked, each),
    ),
  ),
  get('/posts/:postId', asked => {
    const found = findPost(asked);
    // The id is taken from the post found and not from the address, because a review's id in the
    // address leads to a post with a different id.
    const reference = { entityType: entityTypes.POST, entityId: found.id };
    const likes = { data: describeActors(asked, found.likers), totalCount: found.likers.length };
    return { data: { post: describePost(asked, found), comments: describeComments(asked, reference), likes } };
  }),
  get('/posts/:postId/comments', asked =>
    page(asked, describeComments(asked, { entityType: entityTypes.POST, entityId: findPost(asked).id })),
  ),
  get('/posts/:postId/likes', asked => page(asked, describeActors(asked, findPost(asked).likers))),
  get('/posts/:postId/savers', asked =>
    page(
      asked,
      describeActors(asked, getSavers(asked.world, { entityType: entityTypes.POST, entityId: findPost(asked).id })),
    ),
  ),
  post('/posts', write),
  put('/posts/:postId/withHistory', asked => {
    const found = findAllowed(asked, userPermissions.EDIT);
    // This has to be read before the assignment below, which writes the sent date into the same
    // object.
    const wasWaiting = isWaiting(found);
    // Changing a post that was still waiting doesn't mark it as edited; changing one already out
    // does. Object.assign copies undefined values too, so readPost must leave out what wasn't
    // sent.
    Object.assign(found, readPost(asked, sent<SentPost>(asked)), { edited: !wasWaiting });
    // When the change ends the waiting, the post is dated from its publication and not from when
    // it was first written. In every other case createdAt stays.
    if (wasWaiting && !isWaiting(found)) found.createdAt = new Date().toISOString();
    return { data: describePost(asked, found) };
  }),
  remove('/posts/:postId', asked => done(asked.world.posts.delete(findAllowed(asked, userPermissions.DELETE).id))),
  post('/posts/:postId/likes', setLike(true)),
  remove('/posts/:postId/likes', setLike(false)),
  put('/posts/:postId/removeFromFeed', change(userPermissions.DELETE, { isHidden: true })),
  post('/posts/:postId/pin', change(userPermissions.PIN_POST, { pinned: true })),
  post('/posts/:postId/unpin', change(userPermissions.PIN_POST, { pinned: false })),
  put('/posts/:postId/cq', asked => {
    allow(isAppAdmin(asked.viewer));
    const found = findPost(asked);
    // A direction of '1' adds one and '-1' takes one away. Text that isn't a number gives NaN,
    // which falls back to 0 and leaves the value alone.
    found.cq += Number(sent<{ direction: string }>(asked).direction) || 0;
    return done(describePost(asked, found));
  }),

  post('/comments', comment),
  put('/comments/:commentId', asked => {
    // Of all that a comment holds, only its text can be changed here; author, media and date stay.
    const found = Object.assign(
      findAllowedComment(asked, userPermissions.EDIT),
      given({ text: sent<{ text: string }>(asked).text }),
    );
    return done(describeComment(asked, found));
  }),
  remove('/comments/:commentId', asked => {
    const { id } = findAllowedComment(asked, userPermissions.DELETE);
    const { comments } = asked.world;
    // The replies made directly to the comment go with it. Removing entries from a Map while
    // walking through it is allowed, so no copy is needed.
    for (const each of comments.values()) if (each.id === id || each.about.entityId === id) comments.delete(each.id);
    return done();
  }),
  post('/comments/:commentId/likes', setCommentLike(true)),
  remove('/comments/:commentId/likes', setCommentLike(false)),
  get('/comments/:commentId/likes', asked => page(asked, describeActors(asked, findComment(asked).likers))),
];
