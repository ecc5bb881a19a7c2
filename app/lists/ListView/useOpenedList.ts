import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import type { Coordinates } from '@/core/records/common';
import type { SentList } from '@/core/records/community';
import { allPlaceholderFilterType } from '@/core/vocabulary/filters';
import { itemsSortTypes } from '@/core/vocabulary/lists';
import { LocationCache } from '@/shell/session/LocationCache';
import { getList, resetListItemsAndTotals } from '@/store/actions/listActions';
import { sendLastWish } from '@/store/actions/sendLastWish';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

import { isEmptyThere, isEverywhere, isLocationFilterEnabled, type City } from './city';

type Options = { listId: string; initialSortBy?: string; onOpened: (list: SentList) => void };

const everywhere: City = allPlaceholderFilterType;

/** Nothing where the device isn't found. */
async function findPosition(): Promise<Coordinates | undefined> {
  try {
    const { latitude, longitude } = (await LocationCache.getCurrentPosition()).coords;
    return [longitude, latitude];
  } catch {
    return undefined;
  }
}

/** A list, and which of its items are shown in which order. The list's own answer comes first: it may change the city. */
export function useOpenedList({ listId, initialSortBy = itemsSortTypes.RATING, onOpened }: Options) {
  const dispatch = useAppDispatch();
  const community = useUser()?.community ?? undefined;
  const known = useAppSelector(state => selectList(state, listId));
  const [{ sortBy, location }, setOrder] = useState<{ sortBy: string; location?: Coordinates }>({
    sortBy: initialSortBy,
  });
  // What is known of the list may be about the city that was looked at last.
  const [city, setCity] = useState<City | undefined>(community);
  const [isOpened, setIsOpened] = useState(false);

  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const reset = useEffectEvent(() => {
    if (isOnline && isLocationFilterEnabled({ data: known })) dispatch(resetListItemsAndTotals({ listId }));
  });
  useEffect(() => reset(), []);

  const load = (from = location, within = city) =>
    dispatch(getList({ listId, location: from, sortBy, filterByCommunityId: within?.id }));
  const open = async () => {
    if (sortBy !== itemsSortTypes.DISTANCE || location) return load();
    const found = await findPosition();
    setOrder({ sortBy, location: found });
    return load(found);
  };
  const { entity: list } = useOpenedEntity({
    known,
    // Cards don't bring the items.
    isKnownWhole: Boolean(known?.items?.data),
    load: () =>
      open().catch((error: unknown) => {
        // The items try for themselves.
        setIsOpened(true);
        throw error;
      }),
    onOpened: loaded => {
      onOpened(loaded);
      if (isEmptyThere(loaded)) setCity(everywhere);
      setIsOpened(true);
    },
  });

  const sort = async (next: string) => {
    const found = next === itemsSortTypes.DISTANCE ? await findPosition() : undefined;
    setOrder({ sortBy: next, location: found ?? location });
  };

  const [isChangingCity, setIsChangingCity] = useState(false);
  /** The city to return to if the items of the new one don't come. */
  const before = useRef<{ city?: City }>(undefined);
  const endChange = () => {
    before.current = undefined;
    setIsChangingCity(false);
  };
  const takeBackChange = (error: unknown) => {
    if (!before.current) return;
    setCity(before.current.city);
    endChange();
    tellFailure(error);
  };
  /** The list tells the totals within the city; its items load by themselves. */
  const changeCity = async (next: City) => {
    before.current ??= { city };
    setIsChangingCity(true);
    setCity(next);
    try {
      await dispatch(sendLastWish(`city of list ${listId}`, next.id, () => load(location, next)));
    } catch (error) {
      takeBackChange(error);
    }
  };

  const isByCity = isLocationFilterEnabled({ data: list });
  const filterByCommunityId = isByCity && !isEverywhere(city) ? city?.id : undefined;
  return {
    list,
    isOpened,
    sortBy,
    sort,
    city,
    isByCity,
    changeCity: (next: City) => changeCity(isEverywhere(next) ? everywhere : next),
    isChangingCity,
    onItemsLoaded: endChange,
    onItemsFailed: takeBackChange,
    filterByCommunityId,
    /** The items' own request, for the paged list. */
    itemsQuery: {
      domain: 'lists',
      key: 'getListItems',
      params: { perPage: 50, listId, sortBy, location, filterByCommunityId, isSlimDataRequest: true },
    } as const,
  };
}
