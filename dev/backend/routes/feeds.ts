/*
 * Builds the feeds and the notification list. Each feed begins with getFeedPosts, which leaves out
 * hidden posts, narrows them by community, neighborhood, type or author, and hands them to
 * answerFeed. That function puts requested and pinned posts on top and, for the newsfeed, weaves
 * suggestions between the others. Notifications are listed here and marked as seen or read.
 */
import { activationTypes } from '@/core/vocabulary/activations';
import { feedEventTypes } from '@/core/vocabulary/content';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';

import type { Route } from '../route';
import { done, get, page, post, sent, type Asked } from './asked';
import { describeNotification, getNotifications } from './records/notification';
import { describePost } from './records/post';
import { getVisiblePosts } from './wantedPosts';
import { activations } from '../world/activations';
import { carousels, solutionSections } from '../world/discovery';
import { neighborhoods } from '../world/places';
import type { Post } from '../world/posts';

/** Elements of two lists in turn, and then what is left of the longer one. */
const mix = <Element>(one: Element[], other: Element[]): Element[] =>
  Array.from({ length: Math.max(one.length, other.length) }, (_, index) => [one[index], other[index]])
    .flat()
    .filter(element => element !== undefined);

/** What stands between the posts of the viewer's home feed, in order. */
function getSuggestions({ viewer, world }: Asked): object[] {
  const isOwn = ({ nationalityGroupId }: { nationalityGroupId: string }) =>
    nationalityGroupId === viewer.nationalityGroupId;
  // Posts answer an activation by carrying its id in their template data, so the number is counted
  // anew on each request.
  const countAnswers = (id: string) =>
    [...world.posts.values()].filter(({ templateData }) => templateData.activationId === id).length;
  const prompts = activations.filter(isOwn).map(activation => ({
    ...activation,
    eventType:
      activation.activationType === activationTypes.ACTION
        ? feedEventTypes.ACTION_ACTIVATION
        : feedEventTypes.ACTIVATION,
    numOfSimilarAnswers: countAnswers(activation.id),
  }));
  const sections = solutionSections.filter(isOwn).map(section => ({
    id: section.id,
    eventType: suggestedItemTypes.SUGGESTED_SOLUTIONS,
    sectionData: section,
  }));
  // Carousels whose use isn't a suggestion type are left out, as use becomes the eventType here.
  // The fields of about come last and can override those before them.
  const rows = carousels
    .filter(each => isOwn(each) && Object.values<string>(suggestedItemTypes).includes(each.use))
    .map(({ id, name, use, about }) => ({ id, eventType: use, title: name, itemsToShow: 10, ...about }));
  // Prompts and sections alternate first, and the rows then alternate with that result. Prompts
  // p1, p2, section s1 and rows r1 to r4 give p1, r1, s1, r2, p2, r3, r4.
  return mix<object>(mix<object>(prompts, sections), rows);
}

/**
 * The number of posts before each suggestion.
 */
const POSTS_BETWEEN = 3;

/** A group's pinned posts stand on top of the group's feed, all others on top of their community's feeds. */
function isPinnedIn({ world, query, viewer }: Asked, { pinned, context, communityId }: Post, groupId?: string) {
  // Settles two cases at once: a post that isn't pinned gives false, and one pinned in a group
  // counts in that group's feed alone.
  if (!pinned || world.groups.has(context?.entityId ?? '')) return pinned && context?.entityId === groupId;
  // What remains is pinned outside any group: it tops feeds that aren't a group's, if its
  // community is the one asked for or else the viewer's own.
  return !groupId && communityId === (query.communityId ?? viewer.communityId);
}

/**
 * Told apart by the key extra, which answerFeed tests before it describes a post.
 */
type Entry = { post: Post; injectedPinnedPost?: boolean } | { extra: object };

/** The pinned posts come on top, and once more in their own places; only what was asked for stands above them. */
function answerFeed(
  asked: Asked,
  posts: Post[],
  { first = [], extras = [], groupId }: { first?: Post[]; extras?: object[]; groupId?: string } = {},
) {
  const entries = posts.flatMap((post, index): Entry[] => {
    // With three posts between, index 2 takes extras[0] and index 5 takes extras[1]. Suggestions
    // run out with the posts: seven posts show two of them, and a feed of fewer than three shows
    // none.
    const extra = index % POSTS_BETWEEN === POSTS_BETWEEN - 1 && extras[Math.floor(index / POSTS_BETWEEN)];
    return extra ? [{ post }, { extra }] : [{ post }];
  });
  // These are additional entries for posts that also stay in entries; the flag lets the app tell
  // the copy on top from the post in its own place.
  const pinned = posts
    .filter(post => isPinnedIn(asked, post, groupId))
    .map((post): Entry => ({ post, injectedPinnedPost: true }));
  const asWanted = first.map((post): Entry => ({ post }));
  // The list is put together before page gets it, so pinned copies and suggestions count as items
  // like the posts.
  return page(asked, [...asWanted, ...pinned, ...entries], entry => {
    if ('extra' in entry) return entry.extra;
    const { post, injectedPinnedPost } = entry;
    // Whether a post is pinned depends on the feed, so the value is worked out again here and
    // replaces the one from describePost.
    return { ...describePost(asked, post), pinned: isPinnedIn(asked, post, groupId), injectedPinnedPost };
  });
}

/** Some guides and deals have left the feeds and stand only on their boards. */
const getFeedPosts = (asked: Asked) => getVisiblePosts(asked).filter(({ isHidden }) => !isHidden);

/** Everything in a group's, a page's or a member's name. */
const getActivities = (asked: Asked, id: string | undefined) =>
  getFeedPosts(asked).filter(({ context, author }) => context?.entityId === id || author.entityId === id);

function answerActivities(asked: Asked) {
  const { params, query, viewer } = asked;
  // The word me stands for the viewer. A group or page id matches the context, and a member or
  // page id can match the author.
  const posts = getActivities(asked, params.id === 'me' ? viewer.id : params.id);
  // The wanted post is looked for among these activities, so an id from elsewhere puts nothing on
  // top. It is then taken out of the rest and appears once.
  const first = posts.filter(({ id }) => id === query.firstPostId);
  // Set just for real groups, because isPinnedIn treats a feed with a groupId by the group's pins
  // and one without by the community's.
  const groupId = asked.world.groups.has(params.id ?? '') ? params.id : undefined;
  return answerFeed(
    asked,
    posts.filter(each => !first.includes(each)),
    { first, groupId },
  );
}

/**
 * Without a community the posts of all communities pass.
 */
const ofCommunity = (asked: Asked, communityId: string | undefined) =>
  getFeedPosts(asked).filter(each => !communityId || each.communityId === communityId);

export const feedRoutes: Route[] = [
  get('/feeds/newsfeed', asked =>
    answerFeed(asked, ofCommunity(asked, asked.query.communityId), { extras: getSuggestions(asked) }),
  ),
  get('/feeds/nationality_group/:nationalityGroupId', asked => answerFeed(asked, getFeedPosts(asked))),
  get('/feeds/community/', asked => answerFeed(asked, ofCommunity(asked, asked.query.communityId))),
  get('/feeds/community/:feed', asked => {
    // The path joins community and post type with an underscore: c1_event gives community c1 and
    // type event. Neither part may hold an underscore itself, since anything after a second one is
    // dropped.
    const [communityId, postType] = asked.params.feed?.split('_') ?? [];
    return answerFeed(
      asked,
      ofCommunity(asked, communityId).filter(each => each.postType === postType),
    );
  }),
  get('/feeds/neighborhood/:neighborhoodId', asked => {
    const hood = neighborhoods.find(({ id }) => id === asked.params.neighborhoodId);
    // Either is enough: the post's address begins with the street, or its author is a member who
    // lives in the neighborhood.
    const isThere = ({ address, author }: Post) =>
      address?.fullAddress.startsWith(hood?.street ?? '-') ||
      asked.world.members.get(author.entityId)?.neighborhoodId === hood?.id;
    return answerFeed(asked, getFeedPosts(asked).filter(isThere));
  }),
  get('/feeds/activities/:id', answerActivities),

  get('/feeds/notification', asked => page(asked, getNotifications(asked), each => describeNotification(asked, each))),
  post('/feeds/notification/markItems', asked => {
    const { markRead, markSeen } = sent<{ markRead: string; markSeen: string }>(asked);
    // One request can do both: any non-empty markSeen marks the whole list as seen, while markRead
    // names a single notification. The flags are set on the objects that getNotifications returns,
    // so those must be the stored ones and not copies.
    for (const each of getNotifications(asked)) {
      if (markSeen) each.isSeen = true;
      if (each.id === markRead) each.isRead = true;
    }
    return done();
  }),
];
