import { StyleSheet, View } from 'react-native';

import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { memoize } from '@/core/collections';
import type { SearchHit, SearchOfType } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ALL, filters } from './filters';
import { SectionHeader } from './SectionHeader';
import { isTopic } from '../results/describeHit';
import { EntitySearchResultRow } from '../results/EntitySearchResultRow';
import { PeopleSearchPlaceholder } from '../results/PeopleSearchPlaceholder';
import { PeopleSearchResultRow } from '../results/PeopleSearchResultRow';
import { SearchResultsList, type SearchResultProps } from '../results/SearchResultsList';
import { TopicSearchResultRow } from '../results/TopicSearchResultRow';

type AskForPage = (query: string, page: number) => void;

type Props = {
  general: SearchOfType;
  /** On screens that search for people too. */
  people?: SearchOfType;
  boardType?: string;
  /** One of the filters. */
  activeFilter: string;
  chooseFilter: (filter: string) => void;
  askForPage: AskForPage;
  askForPeople: AskForPage;
  choose: (hit: SearchHit) => void;
};

/** The card of a board's results is the same component at each drawing, so that the cards stay. */
const getCard = memoize((boardType?: string) => {
  const Card = (props: SearchResultProps) => <EntitySearchResultRow {...props} boardType={boardType} />;
  return Card;
});

/** All that a search has found: members side by side, topics, and the rest below them. */
export function FoundEntities(props: Props) {
  const { general, people, boardType, activeFilter, askForPage, choose } = props;
  const topics = general.results?.filter(isTopic) ?? [];
  const others = general.results?.filter(hit => !isTopic(hit));
  const foundPeople = activeFilter === ALL ? people : undefined;
  return (
    <SearchResultsList
      {...general}
      results={others}
      querySearch={askForPage}
      onSearchResultPress={choose}
      customResultComponent={getCard(boardType)}
      shouldShowEmptyState={topics.length === 0 && !foundPeople?.results?.length}
      listHeaderComponent={<Top {...props} people={foundPeople} topics={topics} hasOthers={Boolean(others?.length)} />}
    />
  );
}

type TopProps = Props & { topics: SearchHit[]; hasOthers: boolean };

/** Scrolls with the results below it. */
function Top({ people, boardType, activeFilter, chooseFilter, askForPeople, choose, topics, hasOthers }: TopProps) {
  const { t } = useTexts();
  return (
    <View>
      {!boardType && (
        <OptionsSelector
          optionsList={filters}
          translationPath="search.filters"
          selectedOptionIndex={filters.indexOf(activeFilter)}
          selectOption={index => chooseFilter(filters[index] ?? ALL)}
          style={styles.filters}
        />
      )}
      {people?.results?.length ? (
        <SearchResultsList
          {...people}
          isHorizontal
          querySearch={askForPeople}
          onSearchResultPress={choose}
          customResultComponent={PeopleSearchResultRow}
          boundaryName="PeopleSearchItem"
        />
      ) : (
        people?.isSearching && <PeopleSearchPlaceholder />
      )}
      {topics.length > 0 && <SectionHeader>{t('search.results_topics')}</SectionHeader>}
      {topics.map(topic => (
        <TopicSearchResultRow key={topic.objectID} searchResult={topic} onPress={choose} />
      ))}
      {hasOthers && <SectionHeader>{t('search.results_searches')}</SectionHeader>}
    </View>
  );
}

const styles = StyleSheet.create({
  filters: {
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
});
