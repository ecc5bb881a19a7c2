import type { MediaRecord } from './common';

/** A story of the carousel at home. `preText` and `text` may hold markup. */
export type StoryRecord = {
  id: string;
  preText?: string;
  text?: string;
  media?: MediaRecord;
  /** A value of `storyActions`. */
  actionType?: string;
  /** A route, an entity type or an alias, which a press opens with these parameters. */
  screenName?: string;
  screenParams?: Record<string, unknown>;
  /** The higher, the earlier. */
  rank?: number;
  active?: boolean;
  /** Who sees it: a community, or else a nationality group, and those from some countries. */
  communityId?: string | null;
  nationalityGroupId?: string | null;
  contextCountryCode?: string[];
  translatedLanguage?: string;
};
