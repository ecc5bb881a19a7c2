import type { InferOutput } from 'valibot';

import type { AuthorRecord, MediaRecord } from './common';
import type { mentionsSchema } from './schemes';

export type MentionRecord = InferOutput<typeof mentionsSchema>[number];

type CommentFields = {
  id: string;
  actor?: AuthorRecord & { journey?: { originCountry?: { countryCode?: number } } };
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
};

export type CommentRecord = CommentFields & {
  /** The ids of its replies. */
  comments?: string[];
  /** Of a reply: the comment under which it stands. */
  answeredId?: string;
};

/** A comment as the server sends it, its replies inside. */
export type CommentThread = CommentFields & { comments?: CommentFields[] };
