import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { IdentityRecord } from '@/core/records/common';
import type { UserRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { eventHostTypes, eventPrivacyTypes, type EventHostType, type EventPrivacyType } from '@/core/vocabulary/events';

import type { CreateEventParams, EventTimes } from '../eventParams';

/** What an event's form holds beside its name and website, which tell of their mistakes. */
export type NewEventForm = Partial<EventTimes> & {
  host?: IdentityRecord;
  description: string;
  hostType: EventHostType;
  /** Empty for an event online. */
  location: { value?: string; googlePlaceId?: string };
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

/** Whoever opens the form may know only a part of a page or member. */
export const identityOf = (who: CreateEventParams['publishAs']): IdentityRecord | undefined =>
  who?.id ? { ...who, id: who.id, entityType: who.entityType ?? who.type ?? entityTypes.USER } : undefined;

/** The place of an event whose place isn't said. */
export const getHomeCity = (user?: UserRecord | null) => ({
  value: user?.community?.cityName,
  googlePlaceId: user?.community?.destinationGooglePlaceId,
});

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
