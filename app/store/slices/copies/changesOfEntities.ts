import type { EventRecord, GroupRecord, PageRecord } from '@/core/records/community';

import { setMembership } from './membership';
import type { SharedPayloads } from './payloads';
import { setSaved } from './saves';

/** How a slice finds the copies of a record among what it holds. */
export type Reach<State> = <Kind>(state: State, id: string, change: (copy: Kind) => void) => void;

/** What happens to entities of every kind, for a slice that holds copies of some. */
export function changesOfEntities<State>(reach: Reach<State>) {
  const edit = (state: State, id: string, changes: object) =>
    reach<object>(state, id, copy => Object.assign(copy, changes));

  const onSave = (state: State, payload: SharedPayloads['SAVE']) =>
    reach<Record<string, unknown>>(state, payload.entityId, copy => setSaved(copy, payload));

  return {
    SAVE: onSave,
    UNSAVE: onSave,

    GROUP_EDIT: (state: State, { groupId, patch }: SharedPayloads['GROUP_EDIT']) => edit(state, groupId, patch),
    GROUP_JOIN_OR_LEAVE: (state: State, payload: SharedPayloads['GROUP_JOIN_OR_LEAVE']) =>
      reach<GroupRecord>(state, payload.groupId, group => setMembership(group, payload)),

    EVENT_EDIT: (state: State, { eventId, patch }: SharedPayloads['EVENT_EDIT']) => edit(state, eventId, patch),
    EVENT_SET_RSVP: (state: State, { eventId, rsvpStatus, rsvpCounts, invitees }: SharedPayloads['EVENT_SET_RSVP']) =>
      reach<EventRecord>(state, eventId, event =>
        Object.assign(event, { userRSVP: rsvpStatus, rsvpCounts, ...(invitees && { invitees }) }),
      ),

    LIST_UPDATE: (state: State, { listId, delta }: SharedPayloads['LIST_UPDATE']) => edit(state, listId, delta),

    'PAGES/PATCH_PAGE': (state: State, { pageId, patch }: SharedPayloads['PAGES/PATCH_PAGE']) =>
      reach<PageRecord>(state, pageId, page => Object.assign(page, patch({ page }))),
  };
}
