import type { Coordinates } from './common';
import type { TemplateData } from './post';

/** One record of the search index, as the index stores it. Which fields it has depends on its kind. */
export type SearchHit = {
  objectID: string;
  id?: string;
  name?: string;
  /** A neighborhood's name with its city. */
  fullname?: string;
  entityType?: string;
  groupType?: string;
  thumbnail?: string;
  themeColor?: string;
  tags?: string[];
  subTags?: string[];
  communityId?: string;
  nationalityGroupId?: string;
  filtersBy?: string[];
  cityName?: string;
  /** A member's place by name; where a job is, and at which company. */
  location?: string | { company?: string; fullAddress?: string };
  /** Of a page. */
  address?: string;
  googlePlaceId?: string;
  roles?: string[];
  membersCount?: number;
  followers?: number;
  numOfItems?: number;
  /** How much of each kind of content a community has. */
  totals?: Record<string, number>;
  /** In milliseconds; below 0 for what has no time. */
  startTime?: number;
  // Of posts
  postType?: string;
  postSubType?: string;
  createdAt?: string | number;
  actor?: { name?: string; thumbnail?: string };
  description?: string;
  templateData?: TemplateData;
  /** What the search has matched, added by the index. */
  _highlightResult?: { subTags?: { matchedWords?: string[] }[] };
  /** Of neighborhoods. */
  _geoloc?: { lat: number; lng: number };
};

/** The search of one type. */
export type SearchOfType = {
  /** The key of its screen, where several screens may search this type. */
  openedBy?: string;
  /** Null before the first search, and after one that failed. */
  results?: SearchHit[] | null;
  /** The last one in the results, from 0. */
  page?: number;
  query?: string | null;
  resultsNumberPages?: number;
  resultsHits?: number;
  isSearching?: boolean;
  singleEntityType?: string;
  showOnlyPostTypes?: string[];
};

/** Whom or what a mention names. A hit of the search has its id as `objectID`. */
export type MentionedEntity = {
  id?: string;
  objectID?: string;
  name?: string;
  entityType?: string;
  postType?: string;
};

/** A mention in the text being written. One that was just chosen has no place yet; `index` is its row in the results. */
export type Mention = {
  entity: MentionedEntity;
  /** Its name's place in the text, the end excluded. */
  startIndex?: number;
  endIndex?: number;
  index?: number;
  /** Leads a reply. */
  isReplyMention?: boolean;
};

/** A city or neighborhood, or a prediction of the places service. */
export type AddressHit = {
  id?: string;
  name?: string;
  description?: string;
  /** Of a place. */
  place_id?: string;
};

/** What the address search hands back: the text chosen, and by which service's id it is known. */
export type ChosenAddress = { value: string; googlePlaceId?: string; id?: string };

/** An address search: what the places service is asked with, and its last answer. */
export type AddressSearch = {
  isNeighborhoods: boolean;
  /** Where the neighborhoods lie, if not in the member's community. */
  destinationTagName?: string;
  /** Wins over the neighborhoods. */
  isCities?: boolean;
  prefix: string;
  types: string;
  country: string;
  coordinates: Coordinates | [];
  /** Null after a search that failed. */
  results: AddressHit[] | null;
  query: string;
  /** What stands in the field, of which the search may not know yet. */
  typed?: string;
  isSearching: boolean;
};
