/** Callers name the tag to begin with in one way or the other. */
export type PostListParams = {
  postType?: string;
  /** The group or page in which the posts stand. */
  contextId?: string;
  selectedTheme?: string | readonly string[];
  tags?: string | readonly string[];
};
