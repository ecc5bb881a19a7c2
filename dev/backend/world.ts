import { idOf } from './world/ids';
import { createMembers } from './world/members';
import { createTime } from './world/time';

/** The small community that the local backend keeps in memory. Requests change it; a restart brings it back. */
export function createWorld() {
  const time = createTime();
  let created = 0;
  return {
    demoAccount: { email: 'maya@example.com', password: 'welcome1' },
    /** For what comes to be while the backend runs. */
    createId: () => idOf('created', String(++created)),
    members: createMembers(time),
    /** Ids of members by the tokens of their sessions. */
    sessions: new Map<string, string>(),
  };
}

export type World = ReturnType<typeof createWorld>;
