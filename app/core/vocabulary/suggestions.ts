import { entityTypes, postTypes } from './content';
import { lookupTable, type ValueOf } from './tables';

/** A feed entry of one of these types is drawn as a carousel of suggestions. */
export const suggestedItemTypes = {
  SUGGESTED_PAGES: 'suggestedPages',
  SUGGESTED_POSTS: 'suggestedPosts',
  SUGGESTED_GROUPS: 'suggestedGroups',
  SUGGESTED_EVENTS: 'suggestedEvents',
  SUGGESTED_LISTS: 'suggestedLists',
  SUGGESTED_MIXED: 'suggestedMixed',
  SUGGESTED_THEMES: 'suggestedThemes',
  SUGGESTED_SOLUTIONS: 'suggestedSolutions',
} as const;
export type SuggestedItemType = ValueOf<typeof suggestedItemTypes>;

/** The `featuredIn` query parameter. */
export const featuredTypes = {
  CAROUSELS: 'carousels',
  TOPICS: 'topics',
  SOLUTIONS: 'solutions',
  ENTITY_LOBBY: 'entityLobby',
} as const;
export type FeaturedType = ValueOf<typeof featuredTypes>;

/** The `targeting` parameter of a board's carousels; other boards have none. */
export const carouselTargeting = lookupTable({
  [postTypes.JOB]: 'jobsBoard',
  [postTypes.DEAL]: 'dealsBoard',
  [entityTypes.EVENT]: 'eventsBoard',
});
