import type { StyleProp, ViewStyle } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import type { SearchHit } from '@/core/records/search';
import { addNewMention, clearSearchMentions, searchMentions } from '@/store/actions/mentionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { SearchResultsList } from './SearchResultsList';

type Props = {
  /** In place of adding the choice to the mentions of the text. */
  onSelect?: (choice: { entity: SearchHit; index: number }) => void;
  emptyComponentStyle?: StyleProp<ViewStyle>;
};

/** Whom or what the text after an "@" may mean. */
export function SearchMentionsResultsList({ onSelect, emptyComponentStyle }: Props) {
  const dispatch = useAppDispatch();
  const { results, query, page, resultsNumberPages, isSearching } = useAppSelector(
    state => state.mentions.searchMentions,
  );
  const user = useUser();

  const askForPage = (text: string, nextPage: number) => {
    const { id, regionIds } = user?.nationalityGroup ?? {};
    void dispatch(searchMentions(text, nextPage, user?.community?.id, id, regionIds));
  };
  const choose = (entity: SearchHit, index: number) => {
    if (onSelect) onSelect({ entity, index });
    else dispatch(addNewMention({ entity, index }));
    dispatch(clearSearchMentions());
  };

  return (
    <SearchResultsList
      results={results}
      query={query}
      page={page}
      resultsNumberPages={resultsNumberPages}
      isSearching={isSearching}
      querySearch={askForPage}
      onSearchResultPress={choose}
      dismissOnScroll={false}
      emptyComponentStyle={emptyComponentStyle}
    />
  );
}
