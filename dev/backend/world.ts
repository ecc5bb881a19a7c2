import { demoAccount } from './demoAccount';
import { createAccounts } from './world/accounts';
import { createComments } from './world/comments';
import { communities } from './world/communities';
import { createStories } from './world/discovery';
import { createEvents } from './world/events';
import { createGroups } from './world/groups';
import { idOf } from './world/ids';
import { createLists } from './world/lists';
import { createMembers, memberId } from './world/members';
import { createNotifications } from './world/notifications';
import { createPages, createReviews } from './world/pages';
import { createPosts } from './world/posts';
import { createSaves } from './world/saves';
import { createTime } from './world/time';

/** The small community that the local backend keeps in memory. Requests change it; a restart brings it back. */
export function createWorld() {
  const time = createTime();
  const members = createMembers(time);
  const home = communities.find(({ id }) => id === members.get(memberId('maya'))?.communityId);
  if (!home) throw new Error('the demo member has no community');
  const place = { nationalityGroupId: home.nationalityGroupId, communityId: home.id };
  let created = 0;
  return {
    demoAccount,
    /** For what comes to be while the backend runs. */
    createId: () => idOf('created', String(++created)),
    members,
    /** Ids of members by the tokens of their sessions. */
    sessions: new Map<string, string>(),
    accounts: createAccounts(),
    groups: createGroups(time, place),
    pages: createPages(place),
    reviews: createReviews(time),
    events: createEvents(time, place),
    ...createLists(time, place),
    posts: createPosts(time, place),
    comments: createComments(time),
    saves: createSaves(),
    notifications: createNotifications(time),
    stories: createStories(place),
    /** What uploads have brought, by key. */
    uploads: new Map<string, { type: string; bytes: Buffer }>(),
    /** Links whose pages have been read for members, by id. */
    links: new Map<string, { id: string; url: string }>(),
    waitingList: [] as object[],
    reports: [] as object[],
    /** Members who say that a page is theirs. */
    claims: [] as object[],
  };
}

export type World = ReturnType<typeof createWorld>;
