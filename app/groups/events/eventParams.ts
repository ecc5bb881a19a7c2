import type { ActorRecord } from '@/core/records/common';
import type { EventRecord, RsvpCounts } from '@/core/records/community';
import type { EventTimeSelectorMode, RsvpStatus } from '@/core/vocabulary/events';

export type CreateEventParams = {
  /** The member, or a page of the member. */
  publishAs?: (Partial<ActorRecord> & { entityType?: string; contextCountryCode?: string[] }) | null;
  /** Where the member was about to post; a group takes the event. */
  postIn?: { id?: string | number; entityType?: string } | null;
  /** Begun from a prompt in the feed. */
  isActivation?: boolean;
};

/** As ISO texts in UTC. An event may be open-ended. */
export type EventTimes = { startTime: string; endTime: string | null };

export type EventDateAndTimeParams = {
  /** Empty while there is none. */
  startTime?: string;
  endTime?: string;
  focusOn?: EventTimeSelectorMode;
  saveAction?: (times: EventTimes) => void;
};

export type EventInviteGuestsParams = { entityId?: string; hosts?: EventRecord['hosts'] };

export type EventInviteesListParams = {
  eventId?: string;
  hasEditPermissions?: boolean;
  /** The event's. */
  privacyType?: string;
  rsvpCounts?: RsvpCounts;
  /** The answer to begin with. */
  type?: RsvpStatus;
  hostId?: string;
  userId?: string;
};
