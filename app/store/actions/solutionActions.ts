import type { StoreAction } from '../actionTypes';
import { fetchTop, type PagedList } from './pagedListActions';
import type { QueryDescriptor } from '../requests/apiQuery';

type Carousel = Pick<PagedList, 'reducerStatePath'> & { query: QueryDescriptor };

/** Loads the first of what is recommended for a solution. */
export const getSolutionsCarousel = (carousel: Carousel) =>
  fetchTop({ ...carousel, normalizedSchema: 'MIXED_TYPE_ENTITIES' });

/** Forgets what was recommended: carousels last no longer than the screen of their solution. */
export const removeSolutionsCarrousel = (carousel: { type: string; id: string }): StoreAction => ({
  type: 'REMOVE_SOLUTITON_CAROUSEL',
  payload: carousel,
});
