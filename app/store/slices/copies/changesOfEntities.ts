import type { EventRecord, GroupRecord, PageRecord } from '@/core/records/community';

import { setMembership } from './membership';
import { setSaved } from './saves';
import type { ActionPayloads } from '../../actionTypes';

/** How a slice finds the copies of a record among what it holds. */
export type Reach<State> = <Kind>(state: State, id: string, change: (copy: Kind) => void) => void;

/** What happens to entities of every kind, for a slice that holds copies of some. */
export function changesOfEntities<State>(reach: Reach<State>) {
  const edit = (state: State, id: string, changes: object) =>
    reach<object>(state, id, copy => Object.assign(copy, changes));

  const onSave = (state: State, payload: ActionPayloads['SAVE']) =>
    reach<Record<string, unknown>>(state, payload.entityId, copy => setSaved(copy, payload));

  return {
    SAVE: onSave,
    UNSAVE: onSave,

    GROUP_EDIT: (state: State, { groupId, patch }: ActionPayloads['GROUP_EDIT']) => edit(state, groupId, patch),
    GROUP_JOIN_OR_LEAVE: (state: State, payload: ActionPayloads['GROUP_JOIN_OR_LEAVE']) =>
      reach<GroupRecord>(state, payload.groupId, group => setMembership(group, payload)),

    EVENT_EDIT: (state: State, { eventId, patch }: ActionPayloads['EVENT_EDIT']) => edit(state, eventId, patch),
    EVENT_SET_RSVP: (state: State, { eventId, rsvpStatus, rsvpCounts, invitees }: ActionPayloads['EVENT_SET_RSVP']) =>
      reach<EventRecord>(state, eventId, event =>
        Object.assign(event, { userRSVP: rsvpStatus, rsvpCounts, ...(invitees && { invitees }) }),
      ),

    LIST_UPDATE: (state: State, { listId, delta }: ActionPayloads['LIST_UPDATE']) => edit(state, listId, delta),

    'PAGES/PATCH_PAGE': (state: State, { pageId, patch }: ActionPayloads['PAGES/PATCH_PAGE']) =>
      reach<PageRecord>(state, pageId, page => Object.assign(page, patch({ page }))),
  };
}
