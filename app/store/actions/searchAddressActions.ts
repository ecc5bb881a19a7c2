import type { AddressHit, AddressSearch } from '@/core/records/search';

import type { CityDocument } from '../requests/citySearchService';
import { placesService } from '../requests/placesService';
import { supersetSearchService } from '../requests/supersetSearchService';
import type { AppThunk } from '../thunk';
import { watchPart } from './watchPart';
import type { StoreAction } from '../actionTypes';

/** Says what the address search on the next screen looks for. */
export const initSearchAddress = (settings: Partial<AddressSearch>): StoreAction => ({
  type: 'INIT_SEARCH_ADDRESS',
  payload: settings,
});

/** Tells the list what stands in the field, before that is searched for. */
export const typeAddress = (typed: string): StoreAction => ({ type: 'TYPE_ADDRESS', payload: { typed } });

/** The settings stay. */
export const clearSearchAddress = (): StoreAction => ({ type: 'CLEAR_SEARCH_ADDRESS' });

/** Many American cities share their name, so the state stands with it. */
function describeCity({ asciiName, countryCode, admin1 }: CityDocument) {
  const division = { US: admin1?.code, CA: admin1?.name }[countryCode];
  return division ? `${asciiName}, ${division}` : asciiName;
}

type Search = Partial<AddressSearch> & { query: string };

/** Answers nothing after a failure. */
async function findAddresses({
  query,
  isCities,
  isNeighborhoods,
  destinationTagName,
  ...settings
}: Search): Promise<AddressHit[] | undefined> {
  const { country, coordinates, types, prefix } = settings;
  if (isCities) {
    const { hits } = await supersetSearchService.searchCities({ term: query, countryCode: country });
    return hits?.map(city => ({ name: city.asciiName, description: describeCity(city), id: city.objectID }));
  }
  if (isNeighborhoods) {
    const { hits } = await supersetSearchService.searchNeighborhoods(query, destinationTagName);
    return hits?.map(({ name, fullname, objectID }) => ({ name, description: fullname, id: objectID }));
  }
  return placesService.search({ input: query, country, coordinates, types, prefix });
}

/** Looks for a city, a neighborhood or any place, as the settings of the search say; callers pass them on. */
export const searchAddress =
  (search: Search): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { query } = search;
    dispatch({ type: 'SEARCH_ADDRESS_START', payload: { query } });
    const isAwaited = watchPart(() => getState().searchAddress);
    const results = await findAddresses(search);
    if (isAwaited()) dispatch({ type: 'SEARCH_ADDRESS', payload: { results, query } });
  };
