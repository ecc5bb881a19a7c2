import { searchTypes, type SearchType } from '@/core/vocabulary/codes';
import { entityTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf } from '@/shell/navigation/screenProps';
import { clearSearch, search } from '@/store/actions/searchActions';
import { clearSearchAddress, searchAddress } from '@/store/actions/searchAddressActions';
import type { AppThunk } from '@/store/thunk';

/** What the open screen searches, as its route says. Params may come from a link and are checked. */
function readRoute() {
  const route = navigationService.getCurrentRouteName({ withParams: true });
  const { peopleSearchOnly, withPeopleSearch, singleEntityType, showOnlyPostTypes } = route ? route.params : {};
  const types: SearchType[] = [];
  if (!peopleSearchOnly) types.push(searchTypes.GENERAL);
  if (peopleSearchOnly || withPeopleSearch) types.push(searchTypes.PEOPLE);
  return {
    types,
    singleEntityType: textOf(singleEntityType),
    showOnlyPostTypes: Array.isArray(showOnlyPostTypes) ? showOnlyPostTypes.map(String) : undefined,
  };
}

export const isPeopleSearch = () => !readRoute().types.includes(searchTypes.GENERAL);

/** A search that failed has answered nothing, so the same words are asked again. */
const isAnswered = (slot: { query?: string | null; results?: unknown[] | null } | undefined, query: string) =>
  slot?.query === query && slot.results !== null;

/** Whether the words are others than those that the open screen has searched for last. */
export const isNewQuery =
  (text: string): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const [type = searchTypes.GENERAL] = readRoute().types;
    return !isAnswered(getState().search.searchStack[type], text.trim());
  };

/** Runs the searches of the open screen; without text it clears them. */
export const searchTyped =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    const { types, ...limits } = readRoute();
    if (!text) {
      dispatch(clearSearch({ searchTypes: types }));
      return;
    }
    if (!dispatch(isNewQuery(text))) return;
    const {
      auth,
      search: { searchStack },
    } = getState();
    const { community, nationalityGroup } = auth.user ?? {};
    const request = {
      query: text.trim(),
      page: 0,
      communityId: community?.id,
      destinationTagName: community?.destinationTagName,
      nationalityGroupId: nationalityGroup?.id,
    };
    for (const searchType of types) {
      const what =
        searchType === searchTypes.PEOPLE
          ? { singleEntityType: entityTypes.USER }
          : {
              regionIds: nationalityGroup?.regionIds,
              entityTypeFilter: entityTypes.USER,
              singleEntityType: limits.singleEntityType ?? searchStack.general?.singleEntityType,
              showOnlyPostTypes: limits.showOnlyPostTypes ?? searchStack.general?.showOnlyPostTypes,
            };
      void dispatch(search({ ...request, ...what, searchType }));
    }
  };

/** Runs the address search with the settings it was opened with; without text it clears it. */
export const searchTypedAddress =
  (text: string): AppThunk =>
  (dispatch, getState) => {
    if (!text) {
      dispatch(clearSearchAddress());
      return;
    }
    const { searchAddress: settings, auth } = getState();
    const query = text.trim();
    if (isAnswered(settings, query)) return;
    void dispatch(searchAddress({ ...settings, query, destinationTagName: auth.user?.community?.destinationTagName }));
  };
