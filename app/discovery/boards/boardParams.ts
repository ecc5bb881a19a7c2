import { isPlainObject, isString, pick } from '@/core/collections';
import type { FilterValues } from '@/core/records/filter';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import { safeJsonParse } from '@/core/values';
import { postSubTypes } from '@/core/vocabulary/content';
import type { ScreenContext } from '@/posts/cardProps';
import { getAlertFilters } from '@/search/filters/getAlertFilters';
import { textOf } from '@/shell/navigation/screenProps';
import type { QueryDescriptor } from '@/store/requests/apiQuery';

import { readTags } from '../readTags';

/** What can be asked of posts. */
export type PostsRequest = NonNullable<Extract<QueryDescriptor, { domain: 'posts'; key: 'getPosts' }>['params']>;

/** Travels from whoever opens a board to the server. */
const passedOn = [
  'postType',
  'postTypes',
  'nationalityGroupId',
  'nationalOnly',
  'communityId',
  'neighborhoodsIds',
  'contextId',
  'pageId',
  'actors',
  'activationId',
  'featuredIn',
  'isExclusive',
  'savedByUser',
  'minComments',
  'minPrice',
  'maxPrice',
  'minRooms',
  'maxRooms',
  'date',
  'startDate',
  'endDate',
  'coordinates',
  'maxDistance',
  'sort',
] as const;

type Passed = Pick<PostsRequest, (typeof passedOn)[number]>;

const isNumber = (value: unknown) => value !== '' && Number.isFinite(Number(value));
const isDate = (value: unknown) => isNumber(value) || !Number.isNaN(Date.parse(String(value)));

/** Of a link these come as texts, which may say anything. */
const checks: Partial<Record<keyof Passed, (value: unknown) => boolean>> = {
  minComments: isNumber,
  minPrice: isNumber,
  maxPrice: isNumber,
  minRooms: isNumber,
  maxRooms: isNumber,
  maxDistance: isNumber,
  date: isDate,
  startDate: isDate,
  endDate: isDate,
};

export type BoardParams = Passed &
  ScreenContext & {
    postType?: string;
    /** The kind of the board where it isn't one of posts. */
    entityType?: string;
    /** The second name is that of posts and carousels for the same; so it is with the sub type. */
    tags?: string | readonly string[];
    chosenFilter?: string | readonly string[];
    postSubType?: string;
    initialTab?: string;
    /** "0" for the questions that nobody has answered. */
    maxComments?: string;
    /** What a job alert is about; a link tells it as JSON. */
    initialFilters?: object | string;

    /** Of the board of answers to an activation: the activation, or one of them. */
    data?: Partial<ActivationRecord> & Pick<PostRecord, 'payload'>;
    headerTitle?: string;
    isJourneyActivation?: boolean;
  };

/** What the member chooses on a board. */
export type BoardFilters = FilterValues & { maxComments?: string };

export type OpenedBoard = {
  /** A post type, or the entity type of a board without one. */
  type: string;
  /** Stays, whatever the member chooses. */
  request: Passed;
  filters: BoardFilters;
};

const knownSubTypes: readonly unknown[] = Object.values(postSubTypes);

const readSubType = (subType: unknown) => (knownSubTypes.includes(subType) ? textOf(subType) : undefined);

function readPlace(place: unknown) {
  const { id, ...names } = isPlainObject(place) ? Object(place) : {};
  return isString(id) ? { ...names, id } : undefined;
}

/** Anybody may have written a link: what isn't in order is no filter. */
function readPreset(type: string, given: BoardParams['initialFilters']): FilterValues {
  const preset: Record<string, unknown> = Object(isString(given) ? safeJsonParse(given) : given);
  if (!isPlainObject(preset)) return {};
  const tags = readTags(preset.tags);
  // Some callers have made filters of the alert already.
  const community = readPlace(preset.community);
  if (community) {
    const postSubType = readSubType(preset.postSubType);
    return { community, tags, ...(postSubType && { postSubType }) };
  }
  const communities = Array.isArray(preset.communities)
    ? preset.communities.flatMap(each => readPlace(each) ?? [])
    : [];
  const isAbout = communities.length > 0 || tags.length > 0 || isString(preset.postType);
  return isAbout ? getAlertFilters(type, { communities, tags }) : {};
}

/** Tells what callers and links say in the board's own words. */
export function readBoard(type: string, params: BoardParams): OpenedBoard {
  const { tags, chosenFilter, postSubType, initialTab, maxComments, initialFilters } = params;
  const isSound = (name: keyof Passed) => checks[name]?.(params[name]) ?? true;
  return {
    type,
    request: pick(params, passedOn.filter(isSound)),
    filters: {
      tags: readTags(tags ?? chosenFilter),
      postSubType: readSubType(postSubType ?? initialTab),
      maxComments: isNumber(maxComments) ? textOf(maxComments) : undefined,
      ...(initialFilters !== undefined && readPreset(type, initialFilters)),
    },
  };
}
