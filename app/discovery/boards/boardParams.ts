import type { ActivationRecord, PostRecord } from '@/core/records/post';
import type { ScreenContext } from '@/posts/cardProps';

/** A tag, several, or several joined by ",". */
type Tags = string | readonly string[];

/** With what a board is opened. Callers name its tab and its filter as the server does, or as posts and carousels do. */
export type BoardParams = ScreenContext & {
  postType?: string;
  /** The kind of the board where it isn't one of posts. */
  entityType?: string;
  tags?: Tags;
  chosenFilter?: Tags;
  postSubType?: string;
  initialTab?: string;
  /** "0" for the questions that nobody has answered. */
  maxComments?: string | null;
  /** The group in which the posts stand. */
  contextId?: string;
  actors?: Tags;
  date?: string;
  sort?: string;
  /** What a job alert is about; a link tells it as JSON. */
  initialFilters?: object | string;

  // The answers to an activation
  activationId?: string;
  /** The activation, or an answer to it. */
  data?: Partial<ActivationRecord> & Pick<PostRecord, 'payload'>;
  headerTitle?: string;
  originType?: string;
  isJourneyActivation?: boolean;

  /** The board sets it while it is scrolled down: its header then has the create button. */
  showButton?: boolean;
};
