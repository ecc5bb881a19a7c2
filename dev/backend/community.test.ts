import { get } from '@/core/collections';
import { findMismatches, type SchemeName } from '@/core/records/schemes';
import { postTypes } from '@/core/vocabulary/content';
import { rsvpStatuses } from '@/core/vocabulary/events';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { apiQueries } from '@/store/requests/apiQueries';

import { ask, signIn } from './askForTests';
import type { Backend } from './server';
import { startForTests } from './startForTests';
import { idOf } from './world/ids';
import { memberId } from './world/members';

let backend: Backend;

beforeEach(async () => {
  backend = await startForTests();
  publishStore(makeStore());
  await signIn('maya@example.com');
});
afterEach(() => backend.close());

/** What the app reads of each kind of record: its declared shape, and the fields that every one of them has. */
const kinds: Record<string, { scheme?: SchemeName; fields: string }> = {
  actor: { scheme: 'actorScheme', fields: 'id name themeColor media' },
  member: {
    scheme: 'userScheme',
    fields: 'id name themeColor friendshipStatus privacyPermissions.friendRequests journey.originCountry.countryCode',
  },
  post: {
    fields:
      'id eventType actor.name eventTime likes comments saves hasPermissions mentions payload.postType payload.mediaGallery',
  },
  comment: { fields: 'id actor.name eventTime text likes liked hasPermissions comments' },
  group: {
    fields:
      'id name media.url memberType membersCount pendingCount lastMembers manager privacyType groupType allowedPostTypes',
  },
  event: { fields: 'id name hosts.0.name startTime userRSVP rsvpCounts.yes invitees privacyType media.url' },
  page: {
    fields:
      'id name owners phones rating.avgRating rating.ratingsBreakdown.r5 totalSaves totalFollowed followed media.url',
  },
  review: { fields: 'id rating actor.name creationDate mediaGallery page.address' },
  list: { scheme: 'listScheme', fields: 'id name totalItems totalVotes isSaved creator hasPermissions filteredTotals' },
  listItem: { scheme: 'listItemScheme', fields: 'id idx listId title creator.name totalVotes voted hasPermissions' },
  entry: { fields: 'entityType entityId entity' },
  feedEntry: { fields: 'id eventType' },
  neighborhood: { scheme: 'neighborhoodScheme', fields: 'id name location' },
  solution: { scheme: 'solutionScheme', fields: 'id solutionType' },
  notification: { fields: 'id eventType eventAction eventTime actors isRead isSeen payload' },
  story: { fields: 'id text media.url actionType screenName' },
  activation: { fields: 'id activationType fields.header editorFeatures' },
  named: { fields: 'id' },
  text: { fields: '' },
};

function findFaults(kind: string, value: unknown) {
  const { scheme, fields } = kinds[kind] ?? { fields: 'no such kind' };
  const missing = fields.split(' ').filter(field => field && get(value, field) === undefined);
  return [...missing, ...(scheme ? findMismatches(scheme, value) : [])];
}

const community = idOf('community', 'Israelis in Germany, Berlin');
const [post, list, group, event, page] = [
  idOf('post', 'coffee'),
  idOf('list', 'breakfast'),
  idOf('group', 'drawing'),
  idOf('event', 'picnic'),
  idOf('page', 'shemesh'),
];
const closedGroup = idOf('group', 'swimmers');
const listItem = idOf('listitem', 'breakfast Café Shemesh');
const kreuzberg = idOf('neighborhood', 'Kreuzberg');

/** Every read of the catalogue: what to ask with, where the records stand in the answer, and their kind. */
const reads: [query: string, params: object, at: string, kind: string][] = [
  ['auth.getSuggestedCountries', {}, 'suggestedOrigins', 'text'],
  ['auth.getFacebookProfileImage', { accessToken: 'social-network-maya' }, 'url', 'text'],
  ['auth.forgotPassword', { email: 'maya@example.com' }, '', 'text'],
  ['auth.isEmailAddressExists', { email: 'maya@example.com' }, 'exists', 'text'],
  ['auth.getCommunitySettings', { communityId: community }, 'topics', 'named'],
  ['auth.matchedCommunity', { destinationCountryCode: 276 }, '', 'named'],
  ['auth.matchedNationality', { originCode: 376, destinationCode: 276 }, 'matches', 'named'],
  ['activations.getActivation', { activationId: idOf('activation', 'home') }, '', 'activation'],
  ['activations.getActivations', { userId: memberId('omer') }, '', 'activation'],
  ['carousels.getCarousels', { targeting: 'jobsBoard' }, '', 'named'],
  ['carousels.getEntities', { id: idOf('carousel', 'Do not miss') }, '', 'entry'],
  ['friendships.friends', {}, '', 'member'],
  ['friendships.mutual', { id: memberId('noa') }, '', 'member'],
  ['friendships.requests', {}, '', 'member'],
  ['friendships.recommended', {}, '', 'member'],
  ['feed.neighborhood', { neighborhoodId: kreuzberg }, '', 'post'],
  ['feed.news', { personalized: true }, '', 'feedEntry'],
  ['feed.nationality', { nationalityGroupId: idOf('nationalityGroup', 'Israelis in Germany') }, '', 'post'],
  ['feed.community', { communityId: community, postType: postTypes.JOB }, '', 'post'],
  ['feed.entity', { id: group }, '', 'post'],
  ['profile.getProfile', { userId: memberId('omer') }, 'user', 'member'],
  ['notifications.notifications', { perPage: 50 }, '', 'notification'],
  [
    'comments.likedBy',
    { commentId: idOf('comment', 'coffee maya Come drawing on Sunday, no German needed.') },
    '',
    'actor',
  ],
  ['users.around', { type: 'liveIn', latitude: 52.498, longitude: 13.411 }, '', 'member'],
  ['users.getUserHookedEntities', { ownedEntitiesTypes: ['group', 'page'] }, '', 'named'],
  ['users.getChatStatus', { chatUserIds: memberId('noa') }, memberId('noa'), 'text'],
  ['users.getStatusWithFriendshipStatus', { chatUserIds: memberId('noa') }, `${memberId('noa')}.chatStatus`, 'text'],
  ['users.getReferrers', {}, '', 'member'],
  ['users.getUserTotals', { userId: memberId('maya') }, 'friends', 'text'],
  ['users.getHoodsByUsers', {}, '', 'neighborhood'],
  ['users.getUsers', { friendshipStatuses: [1], minAge: 20 }, '', 'member'],
  ['users.getConnectedAccounts', {}, '', 'member'],
  ['neighborhoods.getNeighborhoods', {}, '', 'neighborhood'],
  ['neighborhoods.getNeighborhoodEntities', { neighborhoodId: kreuzberg }, '', 'entry'],
  ['scheduledPosts.getPosts', {}, '', 'post'],
  ['solutions.getTree', {}, '', 'solution'],
  ['solutions.getSections', {}, '', 'solution'],
  ['stories.getStories', {}, '', 'story'],
  ['media.upload', { mediaUrl: 'http://a.b/c.jpg' }, '', 'text'],
  ['userPresets.getUserPresets', {}, '', 'named'],
  ['regions.getRegions', {}, '', 'named'],
  ['pages.getPages', { roles: ['expert'] }, '', 'page'],
  ['pages.getSuggestedPagesByTheme', { theme: 'eatDrink' }, '', 'page'],
  ['pages.getByCategory', { categoryId: '' }, '', 'page'],
  ['pages.getPage', { pageId: page }, 'page', 'page'],
  ['pages.follows', { pageId: page }, '', 'member'],
  ['pages.saves', { pageId: page }, '', 'member'],
  ['pages.user', { userId: 'me' }, '', 'page'],
  ['pages.getNewReviews', { pageId: page }, '', 'review'],
  ['pages.getOwned', { userId: memberId('maya') }, '', 'page'],
  ['pages.getFollowed', { userId: memberId('noa') }, '', 'page'],
  ['pages.getOwnedAndFollowed', { userId: memberId('maya') }, '', 'page'],
  ['pages.getSuggestedPagesTags', {}, '', 'text'],
  ['groups.getSuggested', {}, '', 'group'],
  ['groups.getSuggestedGroupsTags', {}, '', 'text'],
  ['groups.getManaged', { userId: memberId('maya') }, '', 'group'],
  ['groups.getManagedAndRecent', { userId: memberId('maya') }, '', 'group'],
  ['groups.getUserGroupsOrFeaturedGroups', {}, '', 'group'],
  ['groups.getMembered', { userId: memberId('maya') }, '', 'group'],
  ['groups.getGroup', { groupId: group }, '', 'group'],
  ['groups.getMembers', { groupId: group }, '', 'member'],
  ['groups.getPendingMembers', { groupId: closedGroup }, '', 'member'],
  ['groups.getHighlightedEntities', { groupId: idOf('group', 'newcomers') }, '', 'entry'],
  ['posts.getPosts', { postType: postTypes.REAL_ESTATE, maxPrice: 1000 }, '', 'post'],
  ['posts.thankedBy', { postId: post }, '', 'actor'],
  ['posts.savedBy', { postId: idOf('post', 'registration-guide') }, '', 'actor'],
  ['posts.getPost', { postId: post }, 'post', 'post'],
  ['posts.getDistinctTagsByPostTypeAndContext', { postType: postTypes.TIP_REQUEST }, '', 'text'],
  ['posts.getSavedPosts', { userId: 'me' }, '', 'post'],
  ['posts.getComments', { postId: post }, '', 'comment'],
  ['posts.getHoodsByPosts', { postType: postTypes.DEAL }, '', 'neighborhood'],
  ['events.get', {}, '', 'event'],
  ['events.getSuggested', {}, '', 'event'],
  ['events.getUserEvents', {}, '', 'event'],
  ['events.getHoods', {}, '', 'neighborhood'],
  ['events.getEvent', { eventId: event }, '', 'event'],
  ['events.getSuggestedEventsTags', {}, '', 'text'],
  ['events.getInviteesList', { eventId: event, inviteeRSVPFilter: rsvpStatuses.YES }, '', 'member'],
  ['lists.getLists', { collaborative: true }, '', 'entry'],
  ['lists.getList', { listId: list }, '', 'list'],
  ['lists.getListItems', { listId: list, sortBy: '2' }, '', 'listItem'],
  ['lists.getListItem', { listItemId: listItem }, 'comments', 'comment'],
  ['lists.getCommunitiesTotalItems', { listId: list }, '', 'named'],
  ['lists.getSavedLists', { userId: 'me' }, '', 'entry'],
  ['lists.getSavedListItems', { userId: 'me' }, '', 'listItem'],
  ['lists.getListContributors', { listId: list }, '', 'actor'],
  ['lists.getListSavers', { listId: list }, '', 'actor'],
  ['lists.getListItemSavers', { listId: list, listItemId: listItem }, '', 'actor'],
  ['lists.getListItemVoters', { listId: list, listItemId: listItem }, '', 'actor'],
  ['lists.getListItemComments', { listId: list, listItemId: listItem }, '', 'comment'],
  ['lists.isListHasPageItem', { listId: list, pageId: page }, '', 'text'],
  ['themes.getUserSavedItemsByThemes', { userId: memberId('maya') }, '', 'entry'],
  ['themes.getItemsByThemes', { themes: ['legal'] }, '', 'entry'],
  ['reviews.getReview', { reviewId: idOf('review', 'maya on shemesh') }, 'review', 'review'],
  ['reviews.getReviews', { pageId: page }, '', 'review'],
];

it('answers every read with records in the shapes that the app relies on', async () => {
  const faults = await Promise.all(
    reads.map(async ([query, params, at, kind]) => {
      const { data } = await ask(query, params);
      const found = at ? get(data, at) : data;
      const records = Array.isArray(found) ? found : [found];
      const problems = new Set(records.flatMap(record => findFaults(kind, record)));
      // The demo member has no alerts, and is no administrator with accounts to change to.
      const mayBeEmpty = ['userPresets.getUserPresets', 'users.getConnectedAccounts'].includes(query);
      return records.length > 0 || mayBeEmpty ? [...problems].map(each => `${query}: ${each}`) : [`${query}: empty`];
    }),
  );
  expect(faults.flat()).toEqual([]);
  const names = Object.entries(apiQueries).flatMap(([domain, each]) =>
    Object.keys(each).map(key => `${domain}.${key}`),
  );
  expect(names.filter(name => !reads.some(([query]) => query === name))).toEqual([]);
});

it('serves every picture that its answers name', async () => {
  const answers = await Promise.all(reads.map(([query, params]) => ask(query, { perPage: 50, ...params })));
  const addresses = new Set(JSON.stringify(answers).match(/http:\/\/localhost:4010[^"\\]+/g));
  const lost = await Promise.all(
    [...addresses].map(async address => {
      const { status } = await fetch(address.replace('4010', String(backend.port)));
      return status === 200 ? [] : [address];
    }),
  );
  expect(addresses.size).toBeGreaterThan(50);
  expect(lost.flat()).toEqual([]);
});

it('knows posts of every type', async () => {
  const { data } = await ask('posts.getPosts', { perPage: 100 });
  const types: unknown[] = [data].flat().map(each => get(each, 'payload.postType'));
  expect(Object.values(postTypes).filter(type => !types.includes(type))).toEqual([]);
});

type Read = [query: string, params: object, at: string];

const thePost: Read = ['posts.getPost', { postId: post }, 'post'];
const ownPost = idOf('post', 'sketches');
const theOwnPost: Read = ['posts.getPost', { postId: ownPost }, 'post'];
const read = ([query, params, at]: Read, field: string): Read => [query, params, [at, field].filter(Boolean).join('.')];
const theGroup = (name: string): Read => ['groups.getGroup', { groupId: idOf('group', name) }, ''];
const thePage: Read = ['pages.getPage', { pageId: page }, 'page'];
const profileOf = (name: string): Read => ['profile.getProfile', { userId: memberId(name) }, ''];
const review = { pageId: page, rating: 1, text: 'Closed when I came.', mediaGallery: [] };

it.each<[string, object, Read, before: unknown, after: unknown]>([
  [
    'posts.like',
    { postId: idOf('post', 'vet') },
    ['posts.getPost', { postId: idOf('post', 'vet') }, 'post.liked'],
    false,
    true,
  ],
  ['posts.pin', { postId: ownPost }, read(theOwnPost, 'pinned'), false, true],
  [
    'posts.edit',
    { postId: ownPost, text: 'New' },
    read(theOwnPost, 'payload.text'),
    expect.stringContaining('sketches'),
    'New',
  ],
  [
    'posts.create',
    { text: 'Hello', postType: 'statusUpdate' },
    ['feed.nationality', { nationalityGroupId: 'any' }, '1.payload.text'],
    expect.stringContaining('Three months'),
    'Hello',
  ],
  [
    'comments.create',
    { contextEntity: { type: 'post', id: post }, text: 'Me too' },
    ['posts.getPost', { postId: post }, 'comments.3.text'],
    undefined,
    'Me too',
  ],
  ['groups.join', { groupId: idOf('group', 'runners') }, read(theGroup('runners'), 'memberType'), '4', '2'],
  ['groups.join', { groupId: idOf('group', 'flats') }, read(theGroup('flats'), 'memberType'), '3', '3'],
  ['groups.join', { groupId: idOf('group', 'singers') }, read(theGroup('singers'), 'memberType'), '5', '2'],
  [
    'groups.changeMembersRole',
    { groupId: closedGroup, membersIds: memberId('lior'), memberType: '2' },
    read(theGroup('swimmers'), 'pendingCount'),
    3,
    2,
  ],
  ['groups.edit', { groupId: group, name: 'Draw!' }, read(theGroup('drawing'), 'name'), 'Draw Berlin', 'Draw!'],
  [
    'events.setRSVP',
    { eventId: idOf('event', 'wine'), rsvpStatus: 1 },
    ['events.getEvent', { eventId: idOf('event', 'wine') }, 'userRSVP'],
    0,
    1,
  ],
  [
    'lists.addItemToList',
    { listId: list, title: 'My kitchen' },
    ['lists.getList', { listId: list }, 'totalItems'],
    3,
    4,
  ],
  ['themes.save', { entityType: 'post', entityId: post, tags: ['other'] }, read(thePost, 'saved'), false, true],
  [
    'themes.save',
    { entityType: 'page', entityId: idOf('page', 'grove'), tags: ['drinks'] },
    ['pages.getPage', { pageId: idOf('page', 'grove') }, 'page.followed'],
    false,
    true,
  ],
  [
    'posts.like',
    { postId: idOf('review', 'noa on shemesh') },
    ['reviews.getReview', { reviewId: idOf('review', 'noa on shemesh') }, 'review.liked'],
    false,
    true,
  ],
  [
    'pages.unfollow',
    { pageId: idOf('page', 'stern') },
    ['pages.getPage', { pageId: idOf('page', 'stern') }, 'page.followed'],
    expect.any(Boolean),
    false,
  ],
  ['reviews.create', { data: review }, read(thePage, 'rating.ratingsBreakdown.r1'), 0, 1],
  ['friendships.invite', { toIds: [memberId('dor')] }, read(profileOf('dor'), 'friendshipStatus'), 0, 2],
  ['friendships.approve', { toId: memberId('lior') }, read(profileOf('lior'), 'friendshipStatus'), 3, 1],
  ['friendships.unfriend', { toId: memberId('noa') }, read(profileOf('noa'), 'friendshipStatus'), 1, 0],
  [
    'profile.editProfile',
    { settings: { enableSound: false } },
    read(profileOf('maya'), 'user.settings'),
    expect.objectContaining({ language: 'en', enableSound: true }),
    expect.objectContaining({ language: 'en', enableSound: false }),
  ],
  ['notifications.markItems', { markSeen: 'true' }, ['notifications.notifications', {}, '0.isSeen'], false, true],
  [
    'users.chatBlockUser',
    { chatParticipantId: memberId('noa') },
    ['users.getChatStatus', { chatUserIds: memberId('noa') }, memberId('noa')],
    0,
    2,
  ],
])('%s %j shows in later reads', async (command, params, [query, asked, at], before, after) => {
  const look = async () => get((await ask(query, asked)).data, at);
  expect(await look()).toEqual(before);
  await ask(command, params);
  expect(await look()).toEqual(after);
});

it('keeps the website of what a member adds to a list', async () => {
  const { data: website } = await ask('scraping.scrapeUrl', { url: 'corner.example' });
  const scrapedUrlId = get(website, 'scrapedUrlId');
  const { data: item } = await ask('lists.addItemToList', { listId: list, title: 'The corner', scrapedUrlId });
  expect(item).toMatchObject({ link: { url: 'http://corner.example' }, page: { website: 'http://corner.example' } });
});

it('lets members change a page that they have made for nobody', async () => {
  const { data: made } = await ask('pages.create', { name: 'Kiosk', createWithoutOwnership: true });
  await ask('pages.edit', { pageId: get(made, 'id'), name: 'The kiosk' });
  await signIn('dor@example.com');
  await expect(ask('pages.edit', { pageId: get(made, 'id'), name: 'Mine' })).rejects.toThrow('403');
});

it('lets members change only what is theirs', async () => {
  await signIn('dor@example.com');
  const refusals: [string, object][] = [
    ['groups.edit', { groupId: group, name: 'Mine' }],
    ['posts.edit', { postId: post, text: 'Mine' }],
    ['posts.delete', { postId: post }],
    ['posts.pin', { postId: post }],
    ['comments.delete', { commentId: idOf('comment', 'coffee yonatan A second jacket.') }],
    ['stories.create', { text: 'Mine' }],
    ['events.delete', { eventId: event }],
    ['pages.edit', { pageId: page, name: 'Mine' }],
    ['lists.edit', { listId: list, name: 'Mine' }],
    ['lists.deleteListItem', { listId: list, listItemId: listItem }],
    ['profile.editProfile', { id: memberId('maya'), bio: 'Ha' }],
    ['users.delete', { userId: memberId('maya') }],
  ];
  for (const [command, params] of refusals) {
    await expect(ask(command, params)).rejects.toMatchObject({
      response: { status: 403, data: { error: { code: 3 } } },
    });
  }
});
