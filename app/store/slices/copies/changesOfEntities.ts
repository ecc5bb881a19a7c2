import type { EventRecord, PageRecord } from '@/core/records/community';

import type { SharedPayloads } from './payloads';
import { setSaved } from './saves';

/** How a slice finds the copies of a record among what it holds. */
export type Reach<State> = <Kind>(state: State, id: string, change: (copy: Kind) => void) => void;

/** What happens to entities of every kind, for a slice that holds copies of some. */
export function changesOfEntities<State>(reach: Reach<State>) {
  const onSave = (state: State, payload: SharedPayloads['SAVE']) =>
    reach<Record<string, unknown>>(state, payload.entityId, copy => setSaved(copy, payload));

  return {
    SAVE: onSave,
    UNSAVE: onSave,
    EVENT_SET_RSVP: (state: State, { eventId, rsvpStatus, rsvpCounts, invitees }: SharedPayloads['EVENT_SET_RSVP']) =>
      reach<EventRecord>(state, eventId, event =>
        Object.assign(event, { userRSVP: rsvpStatus, rsvpCounts, ...(invitees && { invitees }) }),
      ),
    'PAGES/PATCH_PAGE': (state: State, { pageId, patch }: SharedPayloads['PAGES/PATCH_PAGE']) =>
      reach<PageRecord>(state, pageId, page => Object.assign(page, patch({ page }))),
  };
}
