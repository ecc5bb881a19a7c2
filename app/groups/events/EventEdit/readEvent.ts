import type { EventRecord } from '@/core/records/community';
import type { UserRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { eventHostTypes, eventPrivacyTypes } from '@/core/vocabulary/events';

import type { EventTimes } from '../eventParams';
import { getHomeCity, identityOf, type EventPlace } from '../hosting';

/** What can be changed of an event, beside its name and website. */
export function readEvent(event: EventRecord, user?: UserRecord | null) {
  const { address, googlePlaceId, startTime, endTime, hosts } = event;
  const place: EventPlace = { value: address?.fullAddress, googlePlaceId };
  const times: Partial<EventTimes> = { startTime, endTime };
  return {
    ...times,
    location: place.value || place.googlePlaceId ? place : getHomeCity(user),
    tags: event.tags ?? [],
    description: event.description ?? '',
    privacyType: event.privacyType ?? eventPrivacyTypes.PUBLIC,
    hostType: event.hostType ?? eventHostTypes.PHYSICAL,
    host: identityOf(hosts?.[0]) ?? { id: user?.id ?? '', name: user?.name, entityType: entityTypes.USER },
    contextCountryCode: event.contextCountryCode,
  };
}
