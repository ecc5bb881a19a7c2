import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** The photos of each stock-photo source, which its paged list fills. */
export type MediaState = Record<string, InfiniteScrollSlot<unknown>>;

export const mediaReducer = createReducer<MediaState>({}, {});
