import { demoAccount } from './demoAccount';
import { createAccounts } from './world/accounts';
import { createComments } from './world/comments';
import { createStories } from './world/discovery';
import { createEvents } from './world/events';
import { createPosts } from './world/firstPosts';
import { createGroups } from './world/groups';
import { idOf } from './world/ids';
import { createListedPages, createLists } from './world/lists';
import { createMembers, getHomeOf } from './world/members';
import { createNotifications } from './world/notifications';
import { createPages, createReviews } from './world/pages';
import { createSaves } from './world/saves';
import { createTime } from './world/time';

/** The small community that the local backend keeps in memory. Requests change it; a restart brings it back. */
export function createWorld() {
  const time = createTime();
  const place = getHomeOf('maya');
  const pages = createPages();
  for (const page of createListedPages()) pages.set(page.id, page);
  const reviews = createReviews(time);
  let created = 0;
  return {
    demoAccount,
    /** For what comes to be while the backend runs. */
    createId: () => idOf('created', String(++created)),
    members: createMembers(time),
    /** Ids of members by the tokens of their sessions. */
    sessions: new Map<string, string>(),
    accounts: createAccounts(),
    groups: createGroups(time, place),
    pages,
    reviews,
    events: createEvents(time, place),
    ...createLists(time),
    posts: createPosts(time, pages, reviews),
    comments: createComments(time),
    saves: createSaves(),
    notifications: createNotifications(time),
    stories: createStories(),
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
