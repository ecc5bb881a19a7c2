/*
 * Serves the community's pages with their followers, savers, claims and reviews. A route finds its
 * page or review, checks the right to change it where one is needed, alters the world's maps in
 * place and answers with a fresh description. Reviews have a second life as posts in the feeds, so
 * each route that adds, changes or removes a review must bring its post into line as well.
 */
import { entityTypes } from '@/core/vocabulary/content';
import { notificationPagesEventActions, notificationsEventTypes } from '@/core/vocabulary/notifications';

import type { Route } from '../route';
import { allow, done, find, get, given, page, post, put, remove, sent, split, type Asked, getMember } from './asked';
import { describeMember, getName } from './records/member';
import { describePage, describeReview, getReviews } from './records/page';
import { describeComments } from './records/post';
import { getSavers } from './records/scope';
import { tell } from './tell';
import { findAddress } from '../world/directory';
import type { Member } from '../world/members';
import { addFollowers, createPage, type Page, type Review } from '../world/pages';
import { getSentPicture } from '../world/pictures';
import { createRecommendation, postId } from '../world/posts';

const findPage = ({ params, world }: Asked) => find(world.pages, params.pageId);

const answerPages = (asked: Asked, pages: Page[]) => page(asked, pages, each => describePage(asked, each));

const answerMembers = (asked: Asked, members: Member[]) =>
  page(asked, members, member => describeMember(member, asked.viewer));

/**
 * An id without a member is dropped, as the empty array vanishes in flatMap; the others keep the
 * order of the ids.
 */
const getMembers = ({ world }: Asked, ids: string[]) => ids.flatMap(id => world.members.get(id) ?? []);

/**
 * The suggestions and the distinct tags both start from here, so a tag on offer belongs to at
 * least one page that the viewer can be shown.
 */
const getPages = ({ viewer, world }: Asked) =>
  [...world.pages.values()].filter(({ nationalityGroupId }) => nationalityGroupId === viewer.nationalityGroupId);

function answerSuggested(asked: Asked) {
  const { tags, roles } = asked.query;
  // One common value is enough within tags or within roles, but a page must pass both. A filter
  // that is missing or empty lets every page through.
  const hasOneOf = (values: string[], wanted?: string) => !wanted || values.some(each => split(wanted).includes(each));
  return answerPages(
    asked,
    getPages(asked).filter(each => hasOneOf(each.tags, tags) && hasOneOf(each.roles, roles)),
  );
}

const userStatusTypes = { owned: '0', followed: '1' };

/**
 * The pages that a member owns or follows. Each status switches off the other half of the test:
 * "0" leaves the owned ones, "1" the followed ones, and anything else leaves both. As it is a
 * single filter, a page that is owned and followed appears once.
 */
function answerUserPages(asked: Asked) {
  const { query, world } = asked;
  const memberId = getMember(asked).id;
  const status = query.userStatusType;
  const wanted = [...world.pages.values()].filter(
    ({ owners, followers }) =>
      (status !== userStatusTypes.followed && owners.includes(memberId)) ||
      (status !== userStatusTypes.owned && followers.includes(memberId)),
  );
  return answerPages(asked, wanted);
}

type SentPage = {
  name: string;
  about: string;
  website: string;
  phoneNumber: string;
  googleId: string | null;
  addressLine2: string;
  tags: string;
  openingHours: object;
  spokenLanguages: string[];
  contextCountryCode: string[];
  mediaUrl: string | null;
  extraMediaInfo: object | null;
  createWithoutOwnership: boolean;
};

/**
 * Reads what creating and changing have in common. A field that the body lacks is passed on as
 * undefined, which is not the same as null: null is a value and clears the address.
 */
function readPage({ world }: Asked, body: Partial<SentPage>): Partial<Page> {
  const address = findAddress(world.pages, body.googleId);
  // An empty text clears the address.
  const cleared = body.googleId === '' ? null : undefined;
  // The one number sent replaces the whole list of phones. The second address line is kept only
  // together with an address that was found; sent alone it has no effect.
  return given({
    name: body.name,
    about: body.about,
    website: body.website,
    phones: body.phoneNumber === undefined ? undefined : [{ number: body.phoneNumber }],
    googlePlaceId: body.googleId,
    address: address ? { ...address, addressLine2: body.addressLine2 ?? '' } : cleared,
    tags: body.tags === undefined ? undefined : split(body.tags),
    openingHours: body.openingHours,
    spokenLanguages: body.spokenLanguages,
    contextCountryCode: body.contextCountryCode,
  });
}

function create(asked: Asked) {
  const { viewer, world } = asked;
  const body = sent<SentPage>(asked);
  // The body's fields are spread last and win over those above. A page made without ownership has
  // no owners but still records its creator. Without a mediaUrl no media key is added at all,
  // which leaves the picture to createPage.
  const created = createPage({
    id: world.createId(),
    owners: body.createWithoutOwnership ? [] : [viewer.id],
    creatorId: viewer.id,
    nationalityGroupId: viewer.nationalityGroupId ?? '',
    communityId: viewer.communityId,
    ...(body.mediaUrl && { media: getSentPicture(body.mediaUrl, body.extraMediaInfo) }),
    ...readPage(asked, body),
  });
  world.pages.set(created.id, created);
  return done(describePage(asked, created));
}

/**
 * Wraps a change that only editors may make. The right is read from the page's description for
 * this viewer, so it agrees with what the app was told. The result of allow isn't used, so it can
 * stop the route only by throwing, and it has to come before the change.
 */
const byEditor = (change: (page: Page, asked: Asked) => unknown) => (asked: Asked) => {
  const found = findPage(asked);
  allow(describePage(asked, found).hasEditPermissions);
  return change(found, asked);
};

/**
 * The change works on the page itself, and the count is read afterwards, so the answer holds the
 * new total.
 */
const changeFollowers = (change: (page: Page, asked: Asked) => void) => (asked: Asked) => {
  const found = findPage(asked);
  change(found, asked);
  return done({ totalFollowed: found.followers.length });
};

type SentReview = { rating: number; text: string; mediaGallery: { mediaUrl: string }[]; pageId: string };

const readReview = ({ rating, text, mediaGallery }: Partial<SentReview>): Partial<Review> =>
  given({ rating, text, media: mediaGallery?.map(({ mediaUrl }) => getSentPicture(mediaUrl)) });

/** A review with words stands in the feeds, and keeps its thanks there when it changes. */
function recommend({ world }: Asked, review: Review) {
  // The post's id is derived from the review's, so a changed review meets its earlier post again
  // instead of adding a second one.
  const id = postId(review.id);
  // Read before the post is replaced, since the new one is built from the review, which knows
  // nothing of likers and views. For a new review both are undefined.
  const { likers, views } = world.posts.get(id) ?? {};
  const post = createRecommendation(review, find(world.pages, review.pageId), given({ likers, views }));
  // A review that loses its words loses its post and the thanks with it; words added later start a
  // new post.
  if (review.text) world.posts.set(id, post);
  else world.posts.delete(id);
}

const findReview = ({ params, world }: Asked) => find(world.reviews, params.reviewId);

export const pageRoutes: Route[] = [
  get('/pages', answerSuggested),
  get('/pages/distinctTags', asked => ({ data: [...new Set(getPages(asked).flatMap(({ tags }) => tags))] })),
  get('/pages/user/:userId', answerUserPages),
  post('/pages/user/:userId/follow', asked => {
    const { pagesIds } = sent<{ pagesIds: string }>(asked);
    // Only the viewer is added, whichever member the address names.
    for (const id of split(pagesIds)) addFollowers(find(asked.world.pages, id), asked.viewer.id);
    return done();
  }),
  get('/pages/:pageId', asked => {
    const found = findPage(asked);
    const savers = getSavers(asked.world, { entityType: entityTypes.PAGE, entityId: found.id });
    const describe = (ids: string[]) => getMembers(asked, ids).map(member => describeMember(member, asked.viewer));
    return { data: { page: describePage(asked, found), saves: describe(savers), follows: describe(found.followers) } };
  }),
  get('/pages/:pageId/follows', asked => {
    const { excludeEventId, name = '' } = asked.query;
    // Those who already have an entry in the event's answers are left out, so that nobody is
    // offered for a second invitation. Without an event, or with an unknown one, nobody is left
    // out, and an empty name fits everybody.
    const invitees = asked.world.events.get(excludeEventId ?? '')?.answers;
    const followers = getMembers(asked, findPage(asked).followers).filter(
      member => !invitees?.has(member.id) && getName(member).toLowerCase().includes(name.toLowerCase()),
    );
    return answerMembers(asked, followers);
  }),
  get('/pages/:pageId/saves', asked => {
    const { id } = findPage(asked);
    return answerMembers(
      asked,
      getMembers(asked, getSavers(asked.world, { entityType: entityTypes.PAGE, entityId: id })),
    );
  }),
  get('/pages/:pageId/references', asked =>
    page(asked, getReviews(asked.world, findPage(asked).id), review => describeReview(asked, review)),
  ),
  post('/pages', create),
  put(
    '/pages/:pageId',
    byEditor((found, asked) => done(describePage(asked, Object.assign(found, readPage(asked, sent<SentPage>(asked)))))),
  ),
  put(
    '/pages/:pageId/media',
    byEditor((found, asked) => {
      // Replaces the picture as a whole, extra information included; nothing of the former one is
      // kept.
      const { mediaUrl, extraMediaInfo } = sent<SentPage>(asked);
      found.media = getSentPicture(mediaUrl ?? '', extraMediaInfo);
      return done({ media: found.media });
    }),
  ),
  remove(
    '/pages/:pageId',
    byEditor(({ id }, { world }) => done(world.pages.delete(id))),
  ),
  put('/pages/:pageId/claim', asked => {
    asked.world.claims.push({ pageId: findPage(asked).id, memberId: asked.viewer.id, ...sent(asked) });
    return done();
  }),
  // One follows, and so do those whom one invites: the stand-in's members never refuse.
  post(
    '/pages/:pageId/follows',
    changeFollowers((found, asked) => addFollowers(found, ...split(sent<{ userIds: string }>(asked).userIds))),
  ),
  remove(
    '/pages/:pageId/follows',
    changeFollowers((found, { viewer }) => {
      // For someone who doesn't follow the page this changes nothing, and the answer is the same
      // total as before.
      found.followers = found.followers.filter(id => id !== viewer.id);
    }),
  ),

  get('/reviews', asked => {
    const { pageId, userId } = asked.query;
    // Both filters are optional and combine. Times as toISOString writes them sort as text in the
    // order of time, and comparing the other with the one puts the newest first.
    const wanted = [...asked.world.reviews.values()]
      .filter(each => (!pageId || each.pageId === pageId) && (!userId || each.authorId === userId))
      .sort((one, other) => other.createdAt.localeCompare(one.createdAt));
    return page(asked, wanted, review => describeReview(asked, review));
  }),
  get('/reviews/:reviewId', asked => {
    const review = findReview(asked);
    const comments = describeComments(asked, { entityType: entityTypes.REVIEW, entityId: review.id });
    return { data: { review: describeReview(asked, review), comments } };
  }),
  post('/reviews', asked => {
    const { viewer, world } = asked;
    const body = sent<SentReview>(asked);
    const reviewed = find(world.pages, body.pageId);
    // The values before readReview are defaults, so a review sent without a rating gets 5 and one
    // without words an empty text. Since readReview passes on rating, text and media only, the
    // body can't set the id, author or time.
    const review: Review = {
      id: world.createId(),
      pageId: reviewed.id,
      authorId: viewer.id,
      rating: 5,
      text: '',
      media: [],
      createdAt: new Date().toISOString(),
      ...readReview(body),
    };
    world.reviews.set(review.id, review);
    recommend(asked, review);
    const about = { entityType: entityTypes.REVIEW, entityId: review.id };
    const news = { eventType: notificationsEventTypes.PAGES, eventAction: notificationPagesEventActions.RATING, about };
    // Each owner is told, with the viewer as the one who acted; a page without owners tells
    // nobody.
    for (const owner of reviewed.owners) tell(world, owner, news, viewer.id);
    return done(describeReview(asked, review));
  }),
  post('/pages/:pageId/reviews/', asked => done(describePage(asked, findPage(asked)))),
  put('/reviews/:reviewId', asked => {
    const review = findReview(asked);
    allow(review.authorId === asked.viewer.id);
    // Only rating, text and media can change; author, page and time stay. The post is renewed
    // afterwards, because it is built from the review as it then stands.
    Object.assign(review, readReview(sent<SentReview>(asked)));
    recommend(asked, review);
    return done(describeReview(asked, review));
  }),
  remove('/reviews/:reviewId', asked => {
    const review = findReview(asked);
    allow(review.authorId === asked.viewer.id);
    // The post goes along with its review, or the feeds would go on showing a recommendation whose
    // review is gone.
    asked.world.posts.delete(postId(review.id));
    return done(asked.world.reviews.delete(review.id));
  }),
];
