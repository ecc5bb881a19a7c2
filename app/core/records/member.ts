import type { ActorRecord, Coordinates } from './common';

export type MemberMedia = { thumbnail?: string; profile?: string; cover?: string };

export type NotificationSettings = Partial<
  Record<'messages' | 'ongoingUpdates' | 'friendRequests' | 'comments' | 'likes', boolean>
>;

export type UserSettings = {
  language?: string | null;
  notifications?: NotificationSettings;
  privacy?: Record<string, unknown>;
  showAge?: boolean;
  showRelationship?: boolean;
  showGender?: boolean;
  [name: string]: unknown;
};

export type CommunityRecord = { id: string; name: string; [field: string]: unknown };

export type NationalityGroupRecord = {
  id: string;
  name: string;
  originCountryCode?: string;
  originNumericCountryCodes?: number[];
  destinationCountryCode?: string;
  featureFlags?: { dealsVisibleTo?: string; [flag: string]: unknown };
  [field: string]: unknown;
};

export type JourneyCountry = { countryCode?: string; countryName?: string; [field: string]: unknown };

export type JourneyRecord = {
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  destinationCity?: Record<string, unknown>;
  neighborhood?: { id: string; name: string; location?: Coordinates };
  [field: string]: unknown;
};

/** A member as the server sends one. */
export type MemberRecord = ActorRecord & {
  email?: string;
  media?: MemberMedia;
  gender?: number | null;
  settings?: UserSettings;
  /** 0 member, 1 administrator, 2 super administrator */
  userType?: number;
  roles?: string[];
  community?: CommunityRecord | null;
  nationalityGroup?: NationalityGroupRecord;
  journey?: JourneyRecord;
  totals?: { ownedPages?: number; savedThemes?: number; [name: string]: unknown };
  createdAt?: string;
  /** A code of `friendshipStatusType`: how the viewer stands with the member. */
  friendshipStatus?: number;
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

/** A saved search of which the member is told when something new fits it. */
export type UserPresetRecord = { id: string; notificationTypes?: string[]; filters?: object; [field: string]: unknown };
