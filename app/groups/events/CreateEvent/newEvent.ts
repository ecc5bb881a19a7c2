import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { IdentityRecord } from '@/core/records/common';
import type { UserRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { eventHostTypes, eventPrivacyTypes, type EventHostType, type EventPrivacyType } from '@/core/vocabulary/events';

import type { CreateEventParams, EventTimes } from '../eventParams';
import { getHomeCity, identityOf, type EventPlace } from '../hosting';

/** What an event's form holds beside its name and website, which tell of their mistakes. */
export type NewEventForm = Partial<EventTimes> & {
  host?: IdentityRecord;
  description: string;
  hostType: EventHostType;
  location: EventPlace;
  privacyType: EventPrivacyType;
  tags: string[];
  /** A group that the member was about to post in. */
  postIn?: CreateEventParams['postIn'];
  /** Absent where events aren't meant for one country. */
  contextCountryCode?: string[];
  mediaUrl?: string;
  extraMediaInfo?: object | null;
  /** When members are told of the event; at once, unless an administrator says otherwise. */
  scheduledDate?: string;
};

export const beginEvent = (user: UserRecord | null | undefined, params: CreateEventParams): NewEventForm => ({
  host: identityOf(params.publishAs) ?? identityOf(user && { ...user, entityType: entityTypes.USER }),
  description: '',
  hostType: eventHostTypes.PHYSICAL,
  location: getHomeCity(user),
  privacyType: eventPrivacyTypes.PUBLIC,
  tags: [],
  postIn: params.postIn,
  contextCountryCode: isBoundlessEnabled(user?.nationalityGroup) ? [] : undefined,
});
