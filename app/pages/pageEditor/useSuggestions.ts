import { useEffect, useState } from 'react';

import { SuggestionItem, type PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import type { SearchHit } from '@/core/records/search';
import { useAppSelector } from '@/store/hooks';
import { placesService, type FoundPlace } from '@/store/requests/placesService';
import { supersetSearchService } from '@/store/requests/supersetSearchService';
import { selectCommunity, selectNationalityGroup } from '@/store/selectors/member';

const PHOTO_SIZE = 10 * SuggestionItem.itemDimension;

const readHit = ({ objectID, name = '', thumbnail, address, googlePlaceId }: SearchHit): PageSuggestion => ({
  title: name,
  mediaUrl: thumbnail,
  location: address,
  pageId: objectID,
  googlePlaceId,
});

function readPlace({ place_id, name, formatted_address, photos }: FoundPlace): PageSuggestion {
  const photoReference = photos?.[0]?.photo_reference;
  return {
    id: place_id,
    title: name,
    mediaUrl:
      photoReference && placesService.placePhoto({ photoReference, maxWidth: PHOTO_SIZE, maxHeight: PHOTO_SIZE }),
    location: formatted_address,
    googlePlaceId: place_id,
  };
}

/** The community's pages come first; a place that is one of them isn't named twice. */
export function mergeSuggestions(hits: readonly SearchHit[] = [], places: readonly FoundPlace[] = []) {
  const known = new Set(hits.map(({ googlePlaceId }) => googlePlaceId));
  return [...hits.map(readHit), ...places.filter(({ place_id }) => !known.has(place_id)).map(readPlace)];
}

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
