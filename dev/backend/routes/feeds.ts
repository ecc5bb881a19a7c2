import { feedEventTypes, suggestedItemTypes } from '@/core/vocabulary/content';

import type { Route } from '../route';
import { done, get, page, post, sent, type Asked } from './asked';
import { describeNotification, getNotifications } from './records/notification';
import { describePost } from './records/post';
import { getVisiblePosts } from './wantedPosts';
import { carousels, solutionSections } from '../world/discovery';
import { neighborhoods } from '../world/places';
import { activations, type Post } from '../world/posts';

const [question, task] = activations;
const [firstSteps] = solutionSections;

/** What stands between the posts of the home feed's first pages, in order. */
const suggestions: object[] = [
  { ...task, eventType: feedEventTypes.ACTION_ACTIVATION },
  ...carousels
    .filter(({ use }) => Object.values<string>(suggestedItemTypes).includes(use))
    .map(({ id, name, use }) => ({ id, eventType: use, title: name, itemsToShow: 10 })),
  { ...question, eventType: feedEventTypes.ACTIVATION, numOfSimilarAnswers: 2 },
  { id: firstSteps?.id, eventType: suggestedItemTypes.SUGGESTED_SOLUTIONS, sectionData: firstSteps },
];

const POSTS_BETWEEN = 3;

/** The pinned posts come on top, and once more in their own places. */
function answerFeed(asked: Asked, posts: Post[], extras: object[] = []) {
  const entries = posts.flatMap((each, index): (Post | object)[] => {
    const extra = index % POSTS_BETWEEN === POSTS_BETWEEN - 1 && extras[Math.floor(index / POSTS_BETWEEN)];
    return extra ? [each, extra] : [each];
  });
  const pinned = posts.filter(each => each.pinned).map(each => ({ ...each, injectedPinnedPost: true }));
  const isPost = (entry: Post | object): entry is Post => 'postType' in entry;
  return page(asked, [...pinned, ...entries], entry =>
    isPost(entry)
      ? { ...describePost(asked, entry), injectedPinnedPost: 'injectedPinnedPost' in entry || undefined }
      : entry,
  );
}

/** Everything in a group's, a page's or a member's name. */
const getActivities = (asked: Asked, id: string | undefined) =>
  getVisiblePosts(asked).filter(({ context, author }) => context?.entityId === id || author.entityId === id);

function answerActivities(asked: Asked) {
  const { params, query, viewer } = asked;
  const posts = getActivities(asked, params.id === 'me' ? viewer.id : params.id);
  const first = posts.filter(({ id }) => id === query.firstPostId);
  return answerFeed(asked, [...first, ...posts.filter(each => !first.includes(each))]);
}

const ofCommunity = (asked: Asked, communityId: string | undefined) =>
  getVisiblePosts(asked).filter(each => !communityId || each.communityId === communityId);

export const feedRoutes: Route[] = [
  get('/feeds/newsfeed', asked => answerFeed(asked, ofCommunity(asked, asked.query.communityId), suggestions)),
  get('/feeds/nationality_group/:nationalityGroupId', asked => answerFeed(asked, getVisiblePosts(asked))),
  get('/feeds/community/', asked => answerFeed(asked, ofCommunity(asked, asked.query.communityId))),
  get('/feeds/community/:feed', asked => {
    const [communityId, postType] = asked.params.feed?.split('_') ?? [];
    return answerFeed(
      asked,
      ofCommunity(asked, communityId).filter(each => each.postType === postType),
    );
  }),
  get('/feeds/neighborhood/:neighborhoodId', asked => {
    const hood = neighborhoods.find(({ id }) => id === asked.params.neighborhoodId);
    const isThere = ({ address, author }: Post) =>
      address?.fullAddress.startsWith(hood?.street ?? '-') ||
      asked.world.members.get(author.entityId)?.neighborhoodId === hood?.id;
    return answerFeed(asked, getVisiblePosts(asked).filter(isThere));
  }),
  get('/feeds/activities/:id', answerActivities),

  get('/feeds/notification', asked => page(asked, getNotifications(asked), each => describeNotification(asked, each))),
  post('/feeds/notification/markItems', asked => {
    const { markRead, markSeen } = sent<{ markRead: string; markSeen: string }>(asked);
    for (const each of getNotifications(asked)) {
      if (markSeen) each.isSeen = true;
      if (each.id === markRead) each.isRead = true;
    }
    return done();
  }),
];
