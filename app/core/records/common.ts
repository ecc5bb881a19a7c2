import type { InferOutput } from 'valibot';

import type { actorScheme, linkScheme, locationScheme, mediaScheme } from './schemes';

export type { Coordinates } from './schemes';

export type MediaRecord = InferOutput<typeof mediaScheme> & {
  id?: string;
  /** Whom a stock photo is owed to. */
  extraInfo?: object | null;
  /** How far the server is with a video: a value of `videoStatus`. */
  videoStatus?: number;
  /** Of a video, in seconds. */
  duration?: number;
  /** An animated picture, as a short video and its still. */
  gifInfo?: { thumbnail?: string; video?: string };
};

/** The short form of whoever acts: a member or a page. */
export type ActorRecord = InferOutput<typeof actorScheme> & {
  id: string;
  /** An entity type. */
  type?: string;
  media?: { thumbnail?: string; profile?: string };
};

/** What somebody allows the viewer to send. */
export type PrivacyPermissions = { friendRequests?: unknown; chatRequests?: unknown };

/** Who has written something, as its header shows them. */
export type AuthorRecord = ActorRecord & {
  roles?: string[];
  rolePrefix?: string;
  /** Of a page. */
  tags?: string[];
  /** A code of `friendshipStatusType`: how the viewer stands with the member. */
  friendshipStatus?: number;
  privacyPermissions?: PrivacyPermissions;
  /** Where they come from; the main country first. */
  contextCountryCode?: string[];
};

/** Whom somebody acts as: the member, or one of the member's pages or groups. */
export type IdentityRecord = ActorRecord & { entityType: string; contextCountryCode?: string[] };

export type AddressRecord = InferOutput<typeof locationScheme>;

export type LinkRecord = InferOutput<typeof linkScheme> & { info?: { image?: string } };

/** What the server finds behind a link that is being written. */
export type LinkPreview = {
  url?: string;
  title?: string;
  description?: string;
  image?: { url?: string } | null;
  media?: { url?: string } | null;
  /** Goes along with what is created with the link. */
  scrapedUrlId?: string;
};

/** Where normalisation has put an entity: the table by `schema`, the record by `id`. */
export type EntityReference = { id: string | Record<string, unknown>; schema: 'post' | 'list' | 'group' | 'event' };

/** One element of a mixed list. */
export type ItemEntry<Entity = unknown> = { entityId: string; entityType: string; entity: Entity };
