/** A neighborhood that the member has found by its name. */
export type FoundHood = { id: string; value: string };

/** Whole amounts in the community's currency: the chosen range, and between what it can be chosen. */
export type PriceRange = { currentMin?: number; currentMax?: number; minValue?: number; maxValue?: number };

/** One community, all of them ("all") or the member's surroundings ("nearMe"); without an id, none is chosen. */
export type ChosenCommunity = {
  id?: string;
  name?: string;
  cityName?: string;
  /** How much of each kind of content it has. */
  totals?: Record<string, number>;
  /** Around the member, in the unit beside it. */
  maxDistance?: number;
  unit?: string;
};

/** A region or nationality group, or all ("all"); without an id, none is chosen. */
export type ChosenPlace = { id?: string; name?: string };

/** What narrows a list, all kinds of filters in one record. A kind whose fields are absent, null or empty lets all pass. */
export type FilterValues = {
  price?: PriceRange | null;
  /** ISO texts; without an end every later date will do. */
  dates?: { startDate: string; endDate: string | null } | null;
  /** At least so many. */
  rooms?: number | null;
  neighborhoodsIds?: string[] | null;
  /** At the same positions. */
  hoodNames?: string[] | null;
  /** Newest first. */
  hoodsFromSearch?: FoundHood[] | null;
  community?: ChosenCommunity | null;
  region?: ChosenPlace | null;
  nationalityGroup?: ChosenPlace | null;
  /** Codes of `relationshipType`, `genderType` and `friendshipStatusType`. */
  relationshipStatuses?: number[] | null;
  genders?: number[] | null;
  friendshipStatuses?: number[] | null;
  minAge?: number | null;
  maxAge?: number | null;
  roles?: string[] | null;
  tags?: string[] | null;
  /** When members have joined. */
  minCreatedAt?: string | null;
  maxCreatedAt?: string | null;
  /** ISO 3166-1 numeric; empty for all countries. */
  contextCountryCode?: number[] | null;
  postSubType?: string | null;
  savedByUser?: boolean | null;
  listItemsSortType?: string | null;
  /** Locale keys. */
  languages?: string[] | null;
};
