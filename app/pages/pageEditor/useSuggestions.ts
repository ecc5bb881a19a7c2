import { useEffect, useState } from 'react';

import type { PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import { useAppSelector } from '@/store/hooks';
import { placesService } from '@/store/requests/placesService';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { selectCommunity, selectNationalityGroup } from '@/store/selectors/member';

import { mergeSuggestions } from './mergeSuggestions';

const nothing: PageSuggestion[] = [];

/** Pages and places of that name, around the member. While new ones are searched for, the last ones stay. */
export function useSuggestions(searchText: string) {
  const community = useAppSelector(selectCommunity);
  const nationalityGroup = useAppSelector(selectNationalityGroup);
  const [found, setFound] = useState({ searchText: '', results: nothing });

  useEffect(() => {
    if (!searchText) return;
    let isLatest = true;
    const { id: communityId, destinationCountryCode: region, destinationLocation: coordinates } = community ?? {};
    const { id: nationalityGroupId, regionIds } = nationalityGroup ?? {};
    // Neither service fails: it answers nothing instead.
    void Promise.all([
      supersetSearchService.searchPages({ term: searchText, communityId, nationalityGroupId, regionIds }),
      placesService.placeSearch({ query: searchText, region, coordinates }),
    ]).then(([{ hits }, places]) => {
      if (isLatest) setFound({ searchText, results: mergeSuggestions(hits, places) });
    });
    return () => void (isLatest = false);
  }, [searchText, community, nationalityGroup]);

  return { results: found.results, isSearching: searchText !== found.searchText };
}
