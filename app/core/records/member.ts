import type { InferOutput } from 'valibot';

import type { DestinationPartitionLevel } from '@/core/vocabulary/members';

import type { Coordinates, PrivacyPermissions } from './common';
import type { neighborhoodScheme, userScheme } from './schemes';

type UserShape = InferOutput<typeof userScheme>;

export type MemberMedia = UserShape['media'] & { cover?: string };

type Switches<Name extends string> = Partial<Record<Name, boolean>>;

/** What a member has chosen; any of it may be absent. */
export type UserSettings = Switches<'enableSound' | 'showAge' | 'showRelationship' | 'showGender' | 'showIntroPost'> & {
  /** A locale key. */
  language?: string | null;
  notifications?: Switches<
    | 'likes'
    | 'comments'
    | 'friendRequests'
    | 'ongoingUpdates'
    | 'messages'
    | 'groups'
    | 'lists'
    | 'tipRequests'
    | 'inactivePosts'
    | 'reviews'
  >;
  emailNotifications?: Switches<'friendRequests' | 'unreadMessages' | 'inactivePosts'>;
  /** Who may send what: values of `friendRequestsPrivacyPermissions`. */
  privacy?: { friendRequests?: string[]; chatRequests?: string[] };
};

export type NeighborhoodRecord = InferOutput<typeof neighborhoodScheme> & { id: string };

/** What the community pays for each friend that a member brings, up to a number of friends. */
export type ReferralProgram = { active?: boolean; maxUsers?: number; sumPerUser?: number };

/** Counts that the server sends beside the member. */
export type AppTotals = { referredUsersCount?: number; [name: string]: unknown };

/** Greets the members from some countries, or all, for some time. */
export type GreetingRecord = {
  line1?: string;
  line2?: string;
  startTime?: string;
  endTime?: string;
  /** Numeric codes of countries of origin. */
  contextCountryCode?: number[];
};

export type CommunityRecord = {
  id: string;
  name: string;
  cityName?: string;
  originCountryName?: string;
  /** Its path at the web site. */
  slug?: string;
  defaultLanguage?: string;
  /** ISO 3166-1 alpha-2 */
  destinationCountryCode?: string;
  destinationLocation?: Coordinates;
  /** The city, as the places service knows it. */
  destinationGooglePlaceId?: string;
  /** What the search index marks the community's surroundings with. */
  destinationTagName?: string;
  /** Limits a search of places to the country. */
  placeSearchCountryFilter?: string;
  destinationPartitionLevel?: DestinationPartitionLevel;
  /** The currency by ISO 4217, and the highest price that a filter offers for each kind of listing. */
  destinationPricing?: { currencyCode?: string } & Partial<
    Record<'maxSublet' | 'maxRent' | 'maxBuySell' | 'maxGiveAndTake', number>
  >;
  /** What its members look for most. */
  popularTags?: string[];
  customAppFace?: { greetings?: GreetingRecord[] };
  refProgram?: ReferralProgram | null;
};

/** What a nationality group counts of what its members have written. */
export type CountedContent =
  'events' | 'recommendation' | 'guide' | 'lists' | 'giveAndTake' | 'job' | 'realEstate' | 'deal';

export type NationalityGroupRecord = {
  id: string;
  name: string;
  originCountryCode?: string;
  originCountryName?: string;
  /** The main origin first. */
  originNumericCountryCodes?: number[];
  /** What its people are called, in English. */
  originNativesName?: string;
  destinationCountryCode?: string;
  destinationNumericCountryCode?: number;
  destinationCountryName?: string;
  /** Distances are told in miles. */
  destinationUseImperialSystem?: boolean;
  /** The locale key of most of its members. */
  defaultLanguage?: string;
  regionIds?: string[];
  featureFlags?: { dealsVisibleTo?: string } & Switches<
    'showPublishTime' | 'showGenderFilter' | 'useCountryGranularityFeatures'
  >;
  /** Counts instead of the community's. */
  refProgram?: ReferralProgram | null;
  /** Where members apply for a role, by web address, and the id of the guide to one. */
  infoReferences?: { expertsForm?: string; insidersForm?: string; insidersGuide?: string };
  /** Stands for a group that doesn't exist yet. */
  isDummy?: boolean;
  /** Where most of its members live. */
  topCities?: { cityId: string; name: string; count: number }[];
  /** `usersByOrigin`: by numeric code of the country of origin. */
  totals?: { users?: number; usersByOrigin?: Record<string, number> } & Partial<Record<CountedContent, number>>;
};

/** Where somebody belongs, by ids. */
export type OwnPlace = { nationalityGroupId?: string; communityId?: string };

/** What a community's posts, pages and lists can be about. */
export type TopicRecord = {
  id: string;
  name?: string;
  /** The topic's own tag first. */
  tags?: string[];
  subTags?: string[];
  media?: { url?: string; thumbnail?: string };
};

/** The settings of a member's community. */
export type CommunitySettings = { themes?: string[]; topics?: TopicRecord[] };

export type JourneyCountry = {
  countryCode?: number;
  name?: string;
  /** Limits a search of places to the country. */
  placeSearchCountryFilter?: string;
};

export type JourneyRecord = {
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  destinationCity?: { id?: string; name?: string };
  /** The place of origin, and the neighborhood, by name. */
  origin?: string | null;
  originGoogleId?: string;
  originCoordinates?: Coordinates;
  currentlyLiveIn?: string | null;
  /** Empty where the place lies in none. */
  neighborhood?: Partial<NeighborhoodRecord>;
  /** When the member came to the country. */
  arrivedDate?: string | null;
};

/** What a list of members tells of each within what it is the list of. */
export type ContextOfMember = {
  /** In a group: a code of `groupRoleTypes`, and since when. */
  memberType?: string;
  joinedAt?: string;
  /** Of whom the viewer has brought into the app: a value of `referrerStatus`. */
  refStatus?: string;
  /** Of an account that the viewer may enter. */
  community?: { city?: string };
};

/** A member as the server sends one. */
export type MemberRecord = Omit<UserShape, 'settings'> & {
  id: string;
  /** An entity type. */
  type?: string;
  email?: string;
  isEmailVerified?: boolean;
  media?: MemberMedia;
  gender?: number | null;
  settings?: UserSettings;
  roles?: string[];
  rolePrefix?: string;
  community?: CommunityRecord | null;
  communityCityName?: string;
  nationalityGroup?: NationalityGroupRecord;
  journey?: JourneyRecord;
  totals?: { ownedPages?: number; savedThemes?: number };
  createdAt?: string;
  /** A code of `friendshipStatusType`: how the viewer stands with the member. */
  friendshipStatus?: number;
  numOfMutualFriends?: number;
  privacyPermissions?: PrivacyPermissions;
  contextData?: ContextOfMember;
};

/** The signed-in member, with the session's token. */
export type UserRecord = MemberRecord & {
  token?: string;
  instagramToken?: string | null;
  instagramV2Token?: string | null;
  /** Those that the member has answered. */
  activations?: { activationId?: string }[];
  tempLocked?: unknown;
};

/** How many items the member has saved under a theme. */
export type SavedThemeTotal = { tag: string; total: number };

type Some<Record> = { data?: Record[]; totalCount?: number };

/** A member's profile: the member, and what others learn of them. */
export type ProfileRecord = {
  user: UserRecord;
  name?: { firstName?: string; lastName?: string };
  birthday?: string | null;
  /** A code of `relationshipType`. */
  relationship?: number | null;
  numOfKids?: number | null;
  gender?: number | null;
  workDetails?: { title?: string; place?: string } | null;
  /** May hold markup. */
  bio?: string | null;
  settings?: UserSettings;
  friendshipStatus?: number;
  privacyPermissions?: PrivacyPermissions;
  numOfFriends?: number;
  /** Members from the same place, from around where the member lives, and of the same community. */
  aroundOrigin?: Some<MemberRecord> | null;
  aroundCurrent?: Some<MemberRecord> | null;
  aroundCommunity?: Some<MemberRecord> | null;
  totals?: { joinedGroups?: number; ownedGroups?: number };
  themes?: { savedTotals?: SavedThemeTotal[] };
  /** Those that the member owns, and the groups that the member runs. */
  pages?: Some<{ id: string; name: string }>;
  groups?: Some<{ id: string; name: string }>;
  connectedAccounts?: MemberRecord[];
};

/** What the server answers to an edit of a profile: those around the member come inside `user`. */
export type ProfileEdit = Partial<Omit<ProfileRecord, 'user'>> & {
  user: Partial<UserRecord> & Pick<ProfileRecord, 'aroundCurrent' | 'aroundCommunity'>;
};

/** A saved search of which the member is told when something new fits it. */
export type UserPresetRecord = {
  id: string;
  /** "email", "push" */
  notificationTypes?: string[];
  filters?: {
    entityType?: string;
    postType?: string;
    postSubType?: string;
    communities?: { id: string; name?: string; cityName?: string }[];
    communityIds?: string[];
    tags?: string[];
  };
};

/** What would be gone with a member's account. */
export type UserTotals = Partial<Record<'friends' | 'posts' | 'groups' | 'pages' | 'events' | 'saves', number>>;

/** What a member came through to install the app. */
export type Referrer = { id?: string; linkType?: string; refData?: unknown };
