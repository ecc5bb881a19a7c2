// The shapes of the records that travel between the server, the store and the components. The records' types come from
// them. Only development builds load this file: `expectShape` tells there when a record isn't what components rely on.
import * as v from 'valibot';

import { capitalizeFirstLetter, plural } from '@/core/text/casing';
import { userTypes } from '@/core/vocabulary/members';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { screenNames } from '@/core/vocabulary/routes';
import { storyAndSolutionNestedScreenAliases } from '@/core/vocabulary/screenTargets';
import { solutionTypes } from '@/core/vocabulary/solutions';

/** [longitude, latitude] */
export type Coordinates = [number, number];

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record whose fields aren't declared. */
const record = <Type extends object = Record<string, unknown>>() => v.custom<Type>(isRecord);

/** A list whose elements aren't declared. */
const list = <Type extends unknown[] = unknown[]>() => v.custom<Type>(Array.isArray);

/** A record that may hold more fields than the declared ones. */
const shape = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.pipe(v.custom<v.InferInput<v.ObjectSchema<Entries, undefined>>>(isRecord), v.object(entries));

const text = v.optional(v.string());
const number = v.optional(v.number());
const boolean = v.optional(v.boolean());

export const actorScheme = shape({
  id: text,
  /** Address of the small picture. */
  thumbnail: text,
  name: text,
  /** Six hexadecimal digits. */
  themeColor: text,
});

export const mediaScheme = shape({
  /** Width to height. */
  ratio: number,
  thumbnail: text,
  type: v.optional(v.picklist(['image', 'video', ''])),
  url: text,
});

export const userScheme = shape({
  id: text,
  name: text,
  media: v.optional(shape({ thumbnail: text, profile: text })),
  themeColor: text,
  communityId: text,
  originCountryName: text,
  currentCityName: text,
  settings: v.optional(
    shape({
      notifications: v.optional(
        shape({
          messages: boolean,
          ongoingUpdates: boolean,
          friendRequests: boolean,
          comments: boolean,
          likes: boolean,
        }),
      ),
      showAge: boolean,
      showRelationship: boolean,
      showGender: boolean,
    }),
  ),
  userType: v.optional(v.picklist(Object.values(userTypes))),
});

export const locationScheme = shape({
  placeName: text,
  fullAddress: text,
  addressLine2: text,
  city: text,
  state: text,
  zipCode: text,
  coordinates: v.optional(list<Coordinates>()),
});

/** A link whose page the server has read. */
export const linkScheme = shape({
  url: text,
  host: text,
  id: text,
  info: v.optional(shape({ title: text, description: text, ratio: number, type: text })),
  scrapeDate: text,
});

/** The value of any `style` of a component. */
export const stylesScheme = v.union([v.number(), v.boolean(), list(), record()]);

/** What the mention tokens of a text stand for. */
export const mentionsSchema = v.array(shape({ entityType: text, entity: v.optional(userScheme) }));

export const neighborhoodScheme = shape({
  id: text,
  name: text,
  location: v.optional(v.pipe(list<Coordinates>(), v.everyItem(Number.isFinite))),
  media: v.optional(mediaScheme),
});

export const searchMentionsScheme = shape({
  results: v.optional(list()),
  page: number,
  query: text,
  resultsNumberPages: number,
  resultsHits: number,
  isSearching: boolean,
});

const solutionFields = {
  solutionType: v.optional(v.picklist(Object.values(solutionTypes))),
  name: v.string(),
  tagName: text,
  entityType: text,
  entityId: text,
  screenName: v.optional(
    v.picklist([
      ...Object.values(screenNames),
      ...Object.values(storyAndSolutionNestedScreenAliases),
      plural(capitalizeFirstLetter(pageRoleTypes.EXPERT)),
    ]),
  ),
  screenParams: v.optional(record()),
  media: v.optional(mediaScheme),
  iconName: text,
  themeColor: text,
  isNewSolution: boolean,
};

type SolutionParent = { id?: string; name?: string; solutionType?: string };

export type SolutionRecord = v.InferOutput<v.ObjectSchema<typeof solutionFields, undefined>> & {
  id?: string;
  /** Of a section, how its children stand; of a child, whether a picture or an icon stands for it. */
  layout?: string;
  parent?: SolutionParent | null;
  solutionChildren?: SolutionRecord[];
  /** Above the children of a tree. */
  connectionQuestion?: string;
};

/** One node of the tree of solutions. */
export const solutionScheme: v.GenericSchema<SolutionRecord> = shape({
  ...solutionFields,
  solutionChildren: v.optional(v.array(v.lazy(() => solutionScheme))),
});

export const listScheme = shape({
  id: text,
  name: text,
  createdAt: text,
  media: v.optional(mediaScheme),
  totalItems: number,
  totalVotes: number,
  collaborative: boolean,
  contributors: v.optional(v.array(shape({ id: text, fullname: text, thumbnail: text, themeColor: text }))),
  totalContributors: number,
  isSaved: boolean,
  creator: v.optional(record()),
  totalSaves: number,
  formType: text,
});

export const listItemScheme = shape({
  id: text,
  /** Its position in the list. */
  idx: number,
  listId: text,
  title: text,
  description: text,
  media: v.optional(v.array(mediaScheme)),
  link: v.optional(linkScheme),
  pageId: text,
  googlePlaceId: text,
  location: v.optional(
    shape({
      placeName: text,
      fullAddress: text,
      addressLine: text,
      city: text,
      state: text,
      country: text,
      zipCode: text,
      coordinates: v.optional(list<Coordinates>()),
    }),
  ),
  creator: v.optional(actorScheme),
  voters: v.optional(v.array(actorScheme)),
  totalVotes: number,
  totalItems: number,
  voted: boolean,
  /** Ids. */
  comments: v.optional(v.array(v.string())),
  createdAt: text,
  isSaved: boolean,
  totalComments: number,
  page: v.optional(shape({ category: v.optional(record()) })),
  phones: v.optional(v.array(record())),
});

const schemes = {
  actorScheme,
  mediaScheme,
  userScheme,
  locationScheme,
  linkScheme,
  stylesScheme,
  mentionsSchema,
  neighborhoodScheme,
  searchMentionsScheme,
  solutionScheme,
  listScheme,
  listItemScheme,
};

export type SchemeName = keyof typeof schemes;

/** The paths of the fields that aren't of their kind. The server also says null for a field that it leaves out. */
export const findMismatches = (scheme: SchemeName, value: unknown): string[] =>
  (v.safeParse<v.GenericSchema>(schemes[scheme], value).issues ?? [])
    .filter(({ input }) => input !== null)
    .map(issue => v.getDotPath(issue) ?? '');
