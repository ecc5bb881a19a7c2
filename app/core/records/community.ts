import type { InferOutput } from 'valibot';

import type { CommentThread } from './comment';
import type { ActorRecord, AddressRecord, AuthorRecord, MediaRecord } from './common';
import type { DealData } from './deal';
import type { MemberRecord } from './member';
import type { listItemScheme, listScheme } from './schemes';

/** "0" public, "1" private */
export type PrivacyType = '0' | '1';

/** Types of posts that a group's members and its administrators may write. */
type PostTypesByRole = { user?: string[]; admin?: string[] };

/** What a group's page can lead to: its lists, and its posts of one type. */
export type GroupBoard =
  'lists' | 'tipRequest' | 'guide' | 'job' | 'realEstate' | 'giveAndTake' | 'promotion' | 'recommendation';

/** A group, or a topic: a group that collects what has some tags. */
export type GroupRecord = {
  id: string;
  name: string;
  /** "1" for a topic. */
  groupType?: string;
  description?: string;
  rules?: string;
  /** `source` is the address that counts first, where it is given. */
  media?: MediaRecord & { source?: string };
  themeColor?: string;
  tags?: string[];
  subTags?: string[];
  privacyType?: PrivacyType;
  /** The viewer's role in the group, "0" to "6". */
  memberType?: string | null;
  membersCount?: number;
  pendingCount?: number;
  /** Its owner and moderators. */
  manager?: MemberRecord[];
  /** Newest first. */
  lastMembers?: MemberRecord[];
  hideMemberList?: boolean;
  hasHighlights?: boolean;
  headerItems?: GroupBoard[];
  allowedPostTypes?: string[];
  /** What may be allowed at all, by the group's privacy. */
  defaults?: { allowedPostTypes?: { public?: PostTypesByRole; private?: PostTypesByRole } };
  /** Of the group's own request only, and null if it hasn't counted: how much there is of each type and sub-tag. */
  totals?: ({ subTags?: Record<string, number> } & Partial<Record<GroupBoard, number>>) | null;
  lastPostPublishedAt?: string;
  contextCountryCode?: string[];
  urlSlug?: string | null;
};

/** How many have given each answer to an event. */
export type RsvpCounts = Partial<Record<'yes' | 'maybe' | 'invited' | 'no', number>>;

export type EventRecord = {
  id: string;
  name: string;
  description?: string;
  website?: string;
  /** The first one counts: a member, a page or a group. */
  hosts?: (ActorRecord & { entityType?: string })[];
  /** A value of `eventHostTypes`: it takes place somewhere, or online. */
  hostType?: string;
  startTime?: string;
  endTime?: string;
  address?: AddressRecord | null;
  googlePlaceId?: string;
  /** Address of a picture of the place on a map. */
  mapUrl?: string;
  tags?: string[];
  privacyType?: PrivacyType;
  media?: MediaRecord;
  creator?: ActorRecord;
  invitees?: ActorRecord[];
  /** The viewer's answer, a code of `rsvpStatuses`. */
  userRSVP?: number;
  rsvpCounts?: RsvpCounts;
  saved?: boolean;
  saves?: number;
  savers?: ActorRecord[];
  hasEditPermissions?: boolean;
  contextCountryCode?: string[];
  urlSlug?: string | null;
};

/** How many have given one star, up to five. */
export type RatingsBreakdown = Record<'r1' | 'r2' | 'r3' | 'r4' | 'r5', number>;

/** Each with times such as "9:00AM"; a closed day has a period without any. */
export type OpeningHours = Partial<
  Record<
    'sunday' | 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday',
    { from?: string; to?: string }[]
  >
>;

/** The page of a business or an expert. */
export type PageRecord = {
  id: string;
  name: string;
  about?: string;
  website?: string;
  phones?: { number?: string }[];
  address?: AddressRecord | null;
  googlePlaceId?: string;
  /** The address was chosen from the places service. */
  isAddressGooglePlaceId?: boolean;
  /** Address of a picture of the place on a map. */
  mapUrl?: string;
  openingHours?: OpeningHours | null;
  media?: MediaRecord;
  themeColor?: string;
  owners?: { userId: string }[];
  ownedByYou?: boolean;
  isOwner?: boolean;
  claimedBy?: string;
  creator?: ActorRecord;
  /** Values of `pageRoleTypes`. */
  roles?: string[];
  /** The money-transfer provider that it stands for: a value of `pageServiceTypes`. */
  serviceType?: string;
  category?: object | null;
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
  spokenLanguages?: string[];
  /** The website is a partner's link. */
  affiliation?: boolean;
  contextCountryCode?: string[];
  translatedLanguage?: string;
  urlSlug?: string | null;
};

/** What a page's own request brings: the page, and the first of those who saved it and who follow it. */
export type OpenedPage = { page: PageRecord; saves?: ActorRecord[]; follows?: ActorRecord[] };

export type ReviewRecord = {
  id: string;
  /** One to five stars. */
  rating?: number;
  text?: string | null;
  mediaGallery?: MediaRecord[];
  creationDate?: string;
  actor?: AuthorRecord;
  liked?: boolean;
  likes?: number;
  likers?: ActorRecord[];
  commentsCount?: number;
  page?: PageRecord;
  /** Where it was written. */
  context?: { id?: string; type?: string };
};

/** What an item of a list tells of a live deal, and of the recommendation that it comes from. */
type DealOfItem = {
  id?: string;
  communityId?: string;
  tags?: string[];
  payload?: { title?: string | null; templateData?: DealData };
};
type RecommendationOfItem = {
  id?: string;
  actor?: AuthorRecord;
  payload?: { text?: string | null; templateData?: { reviewId?: string } };
};

export type ListItemRecord = Omit<InferOutput<typeof listItemScheme>, 'page' | 'creator'> & {
  id: string;
  creator?: ActorRecord;
  scrapedUrlId?: string;
  rating?: number;
  /** Values of `listItemPermissions`. */
  hasPermissions?: string[];
  page?: PageRecord;
  deal?: DealOfItem;
  recommendation?: RecommendationOfItem;
};

/** An item as the server sends it alone, its comments inside. */
export type ListItemThread = Omit<ListItemRecord, 'comments'> & { comments?: CommentThread[] };

export type ListTotals = { totalItems?: number; totalVotes?: number; totalContributors?: number };

/** What a provider takes for sending money abroad. */
export type TransferQuote = {
  /** What arrives, in its currency. */
  targetAmount?: number;
  targetCurrencyCode?: string;
  /** In the currency that is sent. */
  fee?: number;
  sourceCurrencyCode?: string;
  deliveryEstimateMinutes?: number;
  /** Where the provider offers it. */
  quoteUrl?: string;
  /** The provider has no offer. */
  error?: unknown;
};

/** By provider: a value of `pageServiceTypes`. */
export type TransferQuotes = Record<string, TransferQuote | undefined>;

/** Members' places, tips or choices, to which others may add and for which they vote. */
export type ListRecord = InferOutput<typeof listScheme> & {
  id: string;
  /** May hold a placeholder for the place in which it is shown. */
  name: string;
  description?: string;
  media?: MediaRecord;
  /** Pictures of its places on a map. */
  mapUrl?: { wide?: string };
  creator?: ActorRecord;
  tags?: string[];
  /** A value of `listViewTypes`. */
  viewType?: string;
  /** True when absent. */
  showTopMap?: boolean;
  /** The words that invite to add an item. */
  cta?: { title?: string };
  /** Of a list for a whole nationality group. */
  nationalityGroupId?: string;
  /** Values of `filterByTypes`. */
  filtersBy?: string[];
  /** The totals within the filter of the last request. */
  filteredTotals?: ListTotals;
  savers?: ActorRecord[];
  /** Values of `listPermissions`. */
  hasPermissions?: string[];
  activationId?: string;
  contextCountryCode?: string[];
  context?: { id?: string; type?: string };
  urlSlug?: string | null;
};

/** A list as the server sends it, with its first items. */
export type SentList = ListRecord & { items?: ListItemRecord[] };
