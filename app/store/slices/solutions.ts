import type { ItemEntry } from '@/core/records/common';
import type { SolutionRecord } from '@/core/records/schemes';

import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot, QuerySlot } from '../slots/types';

export type SolutionsState = {
  /** By solution, then by the type of what is suggested for it. */
  carousels: Record<string, Record<string, InfiniteScrollSlot<ItemEntry>>>;
  /** Of the lobby. */
  sections?: QuerySlot<SolutionRecord[]>;
};

export const solutionsReducer = createReducer<SolutionsState>(
  { carousels: {} },
  {
    REMOVE_SOLUTITON_CAROUSEL: ({ carousels }, { type, id }) => {
      delete carousels[id]?.[type];
    },
  },
);
