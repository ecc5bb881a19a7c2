import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { Filter } from '@/components/shared/Filter';
import type { ListRecord } from '@/core/records/community';
import { allPlaceholderFilterType, filterTypes } from '@/core/vocabulary/filters';
import { itemsSortTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';
import { getCommunitiesTotalItems } from '@/store/actions/listActions';
import { useAppDispatch } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import type { City } from './city';

/** Both sheets hold little, and stay low. */
function useRoomAbove() {
  const { height } = useWindowDimensions();
  return height < 600 ? 0.45 * height : 0.6 * height - 15;
}

type SortProps = { sortBy: string; onClose: () => void; onSort: (sortBy: string) => void };

export function SortDialog({ sortBy, onClose, onSort }: SortProps) {
  const { t } = useTexts();
  const roomAbove = useRoomAbove();
  return (
    <Filter
      filterType={filterTypes.LIST_ITEMS}
      values={{ listItemsSortType: sortBy }}
      removeOptions={[itemsSortTypes.VOTERS]}
      actionButtonText={t('filters.listItemsSortType.ok_button')}
      withHeader={false}
      isWithAnalytics={false}
      containerPaddingTop={roomAbove}
      applyFilter={({ listItemsSortType }) => onSort(listItemsSortType ?? sortBy)}
      clearFilter={onClose}
      closeFilter={onClose}
    />
  );
}

export type CommunityTotals = { id: string; totalItems: number }[];

/** How many items the list has in each city, asked for once. */
export function useCommunityTotals(listId: string) {
  const dispatch = useAppDispatch();
  const [totals, setTotals] = useState<CommunityTotals>();
  const load = async () => {
    if (totals) return;
    try {
      setTotals(await dispatch(getCommunitiesTotalItems({ listId })));
    } catch (error) {
      Logger.error({ errType: 'listView', message: error instanceof Error ? error.message : String(error) });
      setTotals([]);
    }
  };
  return { totals, load };
}

type CityProps = {
  list: ListRecord;
  totals: CommunityTotals;
  city?: City;
  onClose: () => void;
  onChoose: (city: City) => void;
};

export function CityDialog({ list, totals, city, onClose, onChoose }: CityProps) {
  const { t } = useTexts();
  const roomAbove = useRoomAbove();
  const everywhere = { ...allPlaceholderFilterType, cityName: t('filters.community.all'), itemsCount: list.totalItems };
  return (
    <Filter
      filterType={filterTypes.COMMUNITY}
      values={{ community: city }}
      totals={totals}
      additionalFilteresSelectors={[everywhere]}
      withHeader={false}
      isWithAnalytics={false}
      containerPaddingTop={roomAbove}
      applyFilter={({ community }) => onChoose(community ?? {})}
      clearFilter={() => onChoose({})}
      closeFilter={onClose}
    />
  );
}
