import { StyleSheet } from 'react-native';

import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import type { SearchHit, SearchOfType } from '@/core/records/search';

import { SearchResultsList, type SearchResultProps } from '../results/SearchResultsList';

type Props = {
  people: SearchOfType;
  askForPage: (query: string, page: number) => void;
  choose: (hit: SearchHit) => void;
};

/** The members that a search for nothing else has found. */
export const FoundPeople = ({ people, askForPage, choose }: Props) => (
  <SearchResultsList
    {...people}
    querySearch={askForPage}
    onSearchResultPress={choose}
    customResultComponent={PersonCard}
    boundaryName="PeopleSearchItem"
    emptyComponentStyle={styles.empty}
  />
);

function PersonCard({ searchResult, index, onPress }: SearchResultProps) {
  const { objectID: id, name = '', thumbnail, themeColor, communityId, location } = searchResult;
  const member = { id, name, media: { thumbnail }, themeColor, communityId };
  return (
    <UserEntityComponent
      data={{ ...member, journey: { currentlyLiveIn: typeof location === 'string' ? location : undefined } }}
      index={index}
      showAction={false}
      disableNavigation
      disableLocationNavigation
      onPress={() => onPress(searchResult)}
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });
