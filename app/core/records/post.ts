import type { InferOutput } from 'valibot';

import type { ActorRecord, ItemEntry, LinkRecord, MediaRecord } from './common';
import type { mentionsSchema } from './schemes';

export type MentionRecord = InferOutput<typeof mentionsSchema>[number];

/** The group, page or member in which a post stands. */
export type PostContext = {
  id?: string;
  type?: string;
  name?: string;
  payload?: { groupType?: string };
  entity?: Record<string, unknown>;
};

export type PostRecord = {
  id: string;
  actor?: ActorRecord & Record<string, unknown>;
  context?: PostContext;
  eventTime?: string;
  createdAt?: string;
  edited?: boolean;
  pinned?: boolean;
  /** The copy of a pinned post that the server puts at the top of a feed. */
  injectedPinnedPost?: boolean;
  saved?: boolean;
  saves?: number;
  /** Newest first, as are `likers`. */
  savers?: ActorRecord[];
  liked?: boolean;
  likes?: number;
  likers?: ActorRecord[];
  comments?: number;
  views?: number;
  shares?: number;
  tags?: string[];
  mentions?: MentionRecord[];
  link?: LinkRecord | null;
  /** What the viewer may do with it: values of `userPermissions`. */
  hasPermissions?: string[];
  /** How good administrators find the content. */
  cq?: number;
  /** Among the highlights of the group that it stands in. */
  highlighted?: boolean;
  /** Not published yet. */
  scheduledDate?: string | null;
  /** The countries whose members see it. */
  contextCountryCode?: string[];
  communityId?: string;
  /** Another id under which lists name the same post. */
  mergedId?: string;
  sharedEntity?: Partial<ItemEntry> & { highlighted?: boolean };
  payload?: {
    postType?: string;
    postSubType?: string;
    text?: string;
    templateData?: {
      isVardumExclusive?: boolean;
      /** What the post presents as if it were itself. */
      entity?: { id?: string; savers?: ActorRecord[]; [field: string]: unknown };
      [field: string]: unknown;
    };
    mediaGallery?: MediaRecord[];
    [field: string]: unknown;
  };
  [field: string]: unknown;
};

export type ActivationRecord = {
  id: string;
  activationType?: string;
  /** The higher, the earlier it stands on a profile. */
  profileAppearanceRank?: number;
  /** The member's answer. */
  post?: PostRecord;
  [field: string]: unknown;
};

type CommentFields = {
  id: string;
  actor?: ActorRecord;
  text?: string;
  media?: MediaRecord | null;
  eventTime?: string;
  mentions?: MentionRecord[];
  liked?: boolean;
  likes?: number;
  /** Values of `userPermissions`. */
  hasPermissions?: string[];
  /** Being sent: the id is a passing one. */
  posting?: boolean;
  [field: string]: unknown;
};

/** `comments` are the ids of its replies. */
export type CommentRecord = CommentFields & { comments?: string[] };

/** A comment as the server sends it, its replies inside. */
export type CommentThread = CommentFields & { comments?: CommentFields[] };

export type StoryRecord = {
  id: string;
  rank?: number;
  active?: boolean;
  media?: MediaRecord;
  [field: string]: unknown;
};
