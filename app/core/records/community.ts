import type { ActorRecord, AddressRecord, Coordinates, LinkRecord, MediaRecord } from './common';

/** "0" public, "1" private */
export type PrivacyType = '0' | '1';

export type GroupRecord = {
  id: string;
  name: string;
  description?: string;
  media?: MediaRecord;
  privacyType?: PrivacyType;
  /** The viewer's role in the group, "0" to "6". */
  memberType?: string | null;
  membersCount?: number;
  pendingCount?: number;
  rules?: { title?: string; description?: string }[];
  [field: string]: unknown;
};

export type EventRecord = {
  id: string;
  name: string;
  hosts?: ActorRecord[];
  startTime?: string;
  endTime?: string;
  address?: AddressRecord | null;
  eventType?: string;
  privacyType?: PrivacyType;
  media?: MediaRecord;
  rsvpStatus?: number;
  rsvpCounts?: Record<string, number>;
  [field: string]: unknown;
};

export type PageRecord = {
  id: string;
  name: string;
  owners?: ActorRecord[];
  address?: AddressRecord | null;
  phones?: string[];
  website?: string;
  openingHours?: unknown;
  rating?: number;
  totalReviews?: number;
  isSaved?: boolean;
  isFollowing?: boolean;
  totalFollowers?: number;
  totalSaves?: number | string;
  media?: MediaRecord;
  [field: string]: unknown;
};

export type ListItemRecord = {
  id: string;
  idx?: number;
  listId?: string;
  title?: string;
  description?: string;
  media?: MediaRecord[];
  link?: LinkRecord | null;
  pageId?: string;
  googlePlaceId?: string;
  location?: {
    placeName?: string;
    fullAddress?: string;
    addressLine?: string;
    city?: string;
    state?: string;
    country?: string;
    zipCode?: string;
    coordinates?: Coordinates;
  };
  creator?: ActorRecord;
  voters?: ActorRecord[];
  voted?: boolean;
  totalVotes?: number;
  totalItems?: number;
  comments?: string[];
  totalComments?: number;
  isSaved?: boolean;
  [field: string]: unknown;
};

export type ListRecord = {
  id: string;
  name: string;
  media?: MediaRecord;
  creator?: ActorRecord;
  collaborative?: boolean;
  totalItems?: number;
  totalVotes?: number;
  totalSaves?: number | string;
  totalContributors?: number;
  isSaved?: boolean;
  [field: string]: unknown;
};
