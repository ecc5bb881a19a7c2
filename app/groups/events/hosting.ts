import type { ActorRecord, IdentityRecord } from '@/core/records/common';
import type { UserRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';

/** Empty for an event online. */
export type EventPlace = { value?: string; googlePlaceId?: string };

type Host = Partial<ActorRecord> & { entityType?: string; contextCountryCode?: string[] };

/** Whoever names a host may know only a part of the page or member. */
export const identityOf = (host?: Host | null): IdentityRecord | undefined =>
  host?.id ? { ...host, id: host.id, entityType: host.entityType ?? host.type ?? entityTypes.USER } : undefined;

/** The place of an event whose place isn't said. */
export const getHomeCity = (user?: UserRecord | null): EventPlace => ({
  value: user?.community?.cityName,
  googlePlaceId: user?.community?.destinationGooglePlaceId,
});
