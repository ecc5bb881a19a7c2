import type { InferOutput } from 'valibot';

import type { ActorRecord, AddressRecord, MediaRecord } from './common';
import type { MemberRecord } from './member';
import type { CommentThread } from './post';
import type { listItemScheme, listScheme } from './schemes';

/** "0" public, "1" private */
export type PrivacyType = '0' | '1';

export type GroupRecord = {
  id: string;
  name: string;
  description?: string;
  media?: MediaRecord;
  tags?: string[];
  privacyType?: PrivacyType;
  /** The viewer's role in the group, "0" to "6". */
  memberType?: string | null;
  membersCount?: number;
  pendingCount?: number;
  /** Newest first. */
  lastMembers?: MemberRecord[];
  hideMemberList?: boolean;
  headerItems?: string[];
  allowedPostTypes?: string[];
  contextCountryCode?: string[];
  rules?: { title?: string; description?: string }[];
  [field: string]: unknown;
};

export type EventRecord = {
  id: string;
  name: string;
  description?: string;
  website?: string;
  hosts?: (ActorRecord & { entityType?: string })[];
  /** Whether it takes place somewhere or online. */
  hostType?: string;
  startTime?: string;
  endTime?: string;
  address?: AddressRecord | null;
  googlePlaceId?: string;
  tags?: string[];
  privacyType?: PrivacyType;
  media?: MediaRecord;
  invitees?: ActorRecord[];
  /** The viewer's answer, a code of `rsvpStatuses`. */
  userRSVP?: number;
  rsvpCounts?: Record<string, number>;
  contextCountryCode?: string[];
  [field: string]: unknown;
};

/** How many have given one star, up to five. */
export type RatingsBreakdown = Record<'r1' | 'r2' | 'r3' | 'r4' | 'r5', number>;

export type PageRecord = {
  id: string;
  name: string;
  about?: string;
  website?: string;
  phones?: { number?: string }[];
  address?: AddressRecord | null;
  openingHours?: unknown;
  media?: MediaRecord;
  owners?: { userId: string }[];
  ownedByYou?: boolean;
  isOwner?: boolean;
  claimedBy?: string;
  tags?: string[];
  saved?: boolean;
  followed?: boolean;
  /** A text after the viewer has saved the page or taken that back. */
  totalSaves?: number | string;
  totalFollowed?: number;
  rating?: { avgRating?: number; ratingsBreakdown?: RatingsBreakdown };
  reviewsCount?: number;
  /** Whether the viewer has reviewed it. */
  didRate?: boolean;
  contextCountryCode?: string[];
  [field: string]: unknown;
};

export type ReviewRecord = { id: string; rating?: number; text?: string; [field: string]: unknown };

type ListItemFields = InferOutput<typeof listItemScheme>;

export type ListItemRecord = ListItemFields & { id: string; [field: string]: unknown };

/** An item as the server sends it alone, its comments inside. */
export type ListItemThread = Omit<ListItemFields, 'comments'> & { id: string; comments?: CommentThread[] };

export type ListRecord = InferOutput<typeof listScheme> & {
  id: string;
  name: string;
  creator?: ActorRecord;
  savers?: ActorRecord[];
  /** The totals within the filter of the last request. */
  filteredTotals?: Record<string, number>;
  [field: string]: unknown;
};
