import { useEffect, useState } from 'react';

import { get } from '@/core/collections';
import type { ItemEntry } from '@/core/records/common';
import { carouselTargeting } from '@/core/vocabulary/suggestions';
import { useAppDispatch } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';

/** Fewer make no carousel. */
const FEWEST = 3;

const isActive = ({ entity }: ItemEntry) => get(entity, 'payload.active') === true;

const getChosenPosts =
  (targeting: string): AppThunk<Promise<ItemEntry[]>> =>
  async dispatch => {
    const carousels = await dispatch(
      apiQuery({ query: { domain: 'carousels', key: 'getCarousels', params: { targeting } } }),
    );
    const id = carousels.data.data[0]?.id;
    if (!id) return [];
    const chosen = await dispatch(apiQuery({ query: { domain: 'carousels', key: 'getEntities', params: { id } } }));
    const active = chosen.data.data.filter(isActive);
    return active.length < FEWEST ? [] : active;
  };

/** What the community's managers have chosen for the board, if it has such a carousel. */
export function useTargetedCarousel(type: string) {
  const dispatch = useAppDispatch();
  const targeting = carouselTargeting[type];
  const [items, setItems] = useState<readonly ItemEntry[]>([]);
  useEffect(() => {
    // The board does without; the failure has been reported.
    if (targeting) dispatch(getChosenPosts(targeting)).then(setItems, () => {});
  }, [dispatch, targeting]);
  return items;
}
