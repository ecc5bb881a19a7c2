import type { StockPhotoRecord } from '@/core/records/stockPhoto';

import { createReducer } from '../createReducer';
import type { InfiniteScrollSlot } from '../slots/types';

/** The photos of each stock-photo source, which its paged list fills. */
export type MediaState = Record<string, InfiniteScrollSlot<StockPhotoRecord>>;

export const mediaReducer = createReducer<MediaState>({}, {});
