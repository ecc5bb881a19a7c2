import type { InferOutput } from 'valibot';

import type { DestinationPartitionLevel } from '@/core/vocabulary/codes';

import type { Coordinates, neighborhoodScheme, userScheme } from './schemes';

type UserShape = InferOutput<typeof userScheme>;

export type MemberMedia = UserShape['media'] & { cover?: string };

export type UserSettings = UserShape['settings'] & {
  language?: string | null;
  privacy?: Record<string, unknown>;
  [name: string]: unknown;
};

export type NeighborhoodRecord = InferOutput<typeof neighborhoodScheme> & { id: string };

export type CommunityRecord = {
  id: string;
  name: string;
  cityName?: string;
  /** Its path at the web site. */
  slug?: string;
  /** ISO 3166-1 alpha-2 */
  destinationCountryCode?: string;
  destinationLocation?: Coordinates;
  /** What the search index marks the community's surroundings with. */
  destinationTagName?: string;
  destinationPartitionLevel?: DestinationPartitionLevel;
  [field: string]: unknown;
};

export type NationalityGroupRecord = {
  id: string;
  name: string;
  originCountryCode?: string;
  /** The main origin first. */
  originNumericCountryCodes?: number[];
  /** What its people are called, in English. */
  originNativesName?: string;
  destinationCountryCode?: string;
  destinationNumericCountryCode?: number;
  destinationCountryName?: string;
  /** The locale key of most of its members. */
  defaultLanguage?: string;
  regionIds?: string[];
  featureFlags?: { dealsVisibleTo?: string; [flag: string]: unknown };
  /** Where members apply for a role, by web address, and the id of the guide to one. */
  infoReferences?: { expertsForm?: string; insidersForm?: string; insidersGuide?: string };
  /** Where most of its members live. */
  topCities?: { cityId: string; name: string; count: number }[];
  /** `usersByOrigin`: by numeric code of the country of origin. */
  totals?: { users?: number; usersByOrigin?: Record<string, number>; [name: string]: unknown };
  [field: string]: unknown;
};

export type JourneyCountry = { countryCode?: number; name?: string; [field: string]: unknown };

export type JourneyRecord = {
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  destinationCity?: { id?: string; name?: string; [field: string]: unknown };
  /** The place of origin, and the neighborhood, by name. */
  origin?: string | null;
  currentlyLiveIn?: string | null;
  /** Empty where the place lies in none. */
  neighborhood?: Partial<NeighborhoodRecord>;
  /** When the member came to the country. */
  arrivedDate?: string | null;
  [field: string]: unknown;
};

/** A member as the server sends one. */
export type MemberRecord = UserShape & {
  id: string;
  email?: string;
  media?: MemberMedia;
  gender?: number | null;
  settings?: UserSettings;
  roles?: string[];
  community?: CommunityRecord | null;
  communityCityName?: string;
  nationalityGroup?: NationalityGroupRecord;
  journey?: JourneyRecord;
  totals?: { ownedPages?: number; savedThemes?: number; [name: string]: unknown };
  createdAt?: string;
  /** A code of `friendshipStatusType`: how the viewer stands with the member. */
  friendshipStatus?: number;
  numOfMutualFriends?: number;
  /** What the viewer may send the member. */
  privacyPermissions?: { friendRequests?: unknown; chatRequests?: unknown };
};

/** The signed-in member, with the session's token. */
export type UserRecord = MemberRecord & {
  token?: string;
  instagramToken?: string | null;
  instagramV2Token?: string | null;
  activations?: unknown;
  tempLocked?: unknown;
};

/** How many items the member has saved under a theme. */
export type SavedThemeTotal = { tag: string; total: number };

type MembersAround = { data?: MemberRecord[]; totalCount?: number };

/** A member's profile: the member, and what others learn of them. */
export type ProfileRecord = {
  user: UserRecord;
  friendshipStatus?: number;
  privacyPermissions?: MemberRecord['privacyPermissions'];
  gender?: number | null;
  aroundCurrent?: MembersAround | null;
  aroundCommunity?: MembersAround | null;
  themes?: { savedTotals?: SavedThemeTotal[] };
  [field: string]: unknown;
};

/** What the server answers to an edit of a profile: those around the member come inside `user`. */
export type ProfileEdit = Partial<ProfileRecord> & {
  user: Partial<UserRecord> & Pick<ProfileRecord, 'aroundCurrent' | 'aroundCommunity'>;
};

/** A saved search of which the member is told when something new fits it. */
export type UserPresetRecord = { id: string; notificationTypes?: string[]; filters?: object; [field: string]: unknown };

/** What a member came through to install the app. */
export type Referrer = { id?: string; linkType?: string; refData?: unknown };
