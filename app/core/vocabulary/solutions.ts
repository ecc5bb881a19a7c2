import type { ValueOf } from './tables';

/** The suggested carousels of a solution's results. */
export const suggestedSolutionsTypes = {
  SUGGESTED_LISTS: 'suggestedLists',
  SUGGESTED_EXPERTS: 'suggestedExperts',
  SUGGESTED_GUIDES: 'suggestedGuides',
  SUGGESTED_GROUPS: 'suggestedGroups',
  SUGGESTED_COMMUNITY_POSTS: 'suggestedCommunityPosts',
} as const;
export type SuggestedSolutionsType = ValueOf<typeof suggestedSolutionsTypes>;

export const solutionTypes = {
  ENTITY: 'entity',
  TREE: 'tree',
  TAG: 'tag',
  SCREEN: 'screen',
  SECTION: 'section',
} as const;
export type SolutionType = ValueOf<typeof solutionTypes>;

export const solutionSectionLayoutTypes = {
  TAGS: 'tags',
  BOXES: 'boxes',
  BLOCKS: 'blocks',
} as const;
export type SolutionSectionLayoutType = ValueOf<typeof solutionSectionLayoutTypes>;

export const solutionItemLayoutTypes = {
  ICON: 'icon',
  IMAGE: 'image',
} as const;
export type SolutionItemLayoutType = ValueOf<typeof solutionItemLayoutTypes>;
