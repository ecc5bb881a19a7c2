import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import type { SearchHit } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { searchTypes } from '@/core/vocabulary/filters';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { getSearchTerms } from '../recentTerms';
import { readSearchRoute, searchAround, type ScreenSearchType } from '../searchScreen';
import { chooseHit } from './chooseHit';
import { ALL, findFilter, narrow } from './filters';
import { FoundEntities } from './FoundEntities';
import { FoundPeople } from './FoundPeople';
import { Suggestions, type SuggestionSettings } from './Suggestions';
import { useOwnSearch } from './useOwnSearch';

const { GENERAL, PEOPLE } = searchTypes;

export type SearchParams = SuggestionSettings & {
  /** A post type or "event". */
  boardType?: string;
  peopleSearchOnly?: boolean;
  withPeopleSearch?: boolean;
  themeColor?: string;
  singleEntityType?: string;
  showOnlyPostTypes?: readonly string[];
};

/** Finds posts, pages, groups, lists, events, neighborhoods and members by the words in the header's field. */
export function Search({ route }: Pick<ScreenProps<'Search'>, 'route'>) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId);
  useEffect(() => {
    if (memberId) void dispatch(getSearchTerms(memberId));
  }, [dispatch, memberId]);

  const { types, restriction } = readSearchRoute(route);
  const boardType = textOf(route.params.boardType);
  const general = useOwnSearch(GENERAL, route.key, types.includes(GENERAL));
  const people = useOwnSearch(PEOPLE, route.key, types.includes(PEOPLE));
  const isPeopleOnly = !types.includes(GENERAL);
  const main = isPeopleOnly ? people : general;

  const activeFilter = findFilter(restriction, general);

  const ask = (searchType: ScreenSearchType, query: string, page: number, filter = activeFilter) =>
    void dispatch(searchAround({ searchType, query, page, ...narrow(restriction, filter) }));

  const searchFor = (term: string) => types.forEach(type => ask(type, term, 0, ALL));
  const chooseFilter = (filter: string) => {
    if (filter === activeFilter) return;
    analytics.actionEvents.searchFilterClick({ filter }).dispatch();
    ask(GENERAL, general?.query ?? '', 0, filter);
  };
  const failedQuery = main?.results === null ? main.query : null;
  const choose = (hit: SearchHit) => main && dispatch(chooseHit(hit, main));
  const askForPage = (query: string, page: number) => ask(GENERAL, query, page);
  const askForPeople = (query: string, page: number) => ask(PEOPLE, query, page);

  return (
    <KeyboardAvoidingView style={styles.screen}>
      {!main?.results ? (
        <Suggestions
          {...route.params}
          kind={isPeopleOnly ? 'profile' : boardType}
          onRetry={typeof failedQuery === 'string' ? () => searchFor(failedQuery) : undefined}
          searchFor={searchFor}
        />
      ) : isPeopleOnly ? (
        <FoundPeople people={main} askForPage={askForPeople} choose={choose} />
      ) : (
        <FoundEntities
          {...{ general: main, people, boardType, activeFilter, chooseFilter, askForPage, askForPeople, choose }}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
