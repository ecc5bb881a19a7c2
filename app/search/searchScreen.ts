import { entityTypes } from '@/core/vocabulary/content';
import { searchTypes } from '@/core/vocabulary/filters';
import { textOf } from '@/shell/navigation/screenProps';
import { search, type SearchRequest } from '@/store/actions/searchActions';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

const { GENERAL, PEOPLE } = searchTypes;

/** What a search screen searches for: everything but people, or people. */
export type ScreenSearchType = typeof GENERAL | typeof PEOPLE;

/** What the general search keeps to. */
export type Restriction = Pick<SearchRequest, 'singleEntityType' | 'showOnlyPostTypes'>;

export type SearchRoute = { key: string; params?: object };

type Params = {
  peopleSearchOnly?: unknown;
  withPeopleSearch?: unknown;
  singleEntityType?: unknown;
  showOnlyPostTypes?: unknown;
};

/** What the screen of a route searches, its main search first. Params may come from a link and are checked. */
export function readSearchRoute({ params = {} }: Pick<SearchRoute, 'params'>) {
  const { peopleSearchOnly, withPeopleSearch, singleEntityType, showOnlyPostTypes }: Params = params;
  const types: ScreenSearchType[] = peopleSearchOnly ? [PEOPLE] : withPeopleSearch ? [GENERAL, PEOPLE] : [GENERAL];
  const restriction: Restriction = {
    singleEntityType: textOf(singleEntityType),
    showOnlyPostTypes: Array.isArray(showOnlyPostTypes) ? showOnlyPostTypes.map(String) : undefined,
  };
  return { types, restriction };
}

/** All search screens search in the same slots; this one is the screen's own, or nothing while another has it. */
export function selectOwnSearch({ search: { searchStack } }: StoreState, type: ScreenSearchType, screenKey?: string) {
  const slot = searchStack[type];
  return slot?.openedBy === screenKey ? slot : undefined;
}

type Wanted = Restriction & { searchType: ScreenSearchType; query: string; page: number };

/** Searches what the member may see. */
export const searchAround =
  ({ singleEntityType, showOnlyPostTypes, ...wanted }: Wanted): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { community, nationalityGroup } = getState().auth.user ?? {};
    const kind =
      wanted.searchType === PEOPLE
        ? { singleEntityType: entityTypes.USER }
        : {
            regionIds: nationalityGroup?.regionIds,
            entityTypeFilter: entityTypes.USER,
            singleEntityType,
            showOnlyPostTypes,
          };
    return dispatch(
      search({
        ...wanted,
        communityId: community?.id,
        destinationTagName: community?.destinationTagName,
        nationalityGroupId: nationalityGroup?.id,
        ...kind,
      }),
    );
  };
