import { memo, useRef, type ComponentType, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { EmptySearch } from '@/components/shared/EmptySearch';
import type { SearchHit } from '@/core/records/search';
import { useTexts } from '@/i18n/useTexts';

import { FailedSearch } from './FailedSearch';
import { ITEM_HEIGHT, SearchResultRow } from './SearchResultRow';

export type SearchResultProps = {
  index: number;
  searchResult: SearchHit;
  searchQuery: string;
  onPress: (hit: SearchHit) => void;
  shouldShowSeparator?: boolean;
};

type Props = {
  /** Null when the search has failed. */
  results?: readonly SearchHit[] | null;
  query?: string | null;
  /** How many pages there are for the query. */
  resultsNumberPages?: number;
  isSearching?: boolean;
  /** Asks for a further page; they count from 0. */
  querySearch: (query: string, page: number) => void;
  onSearchResultPress: (hit: SearchHit, index: number) => void;
  customResultComponent?: ComponentType<SearchResultProps>;
  listHeaderComponent?: ReactElement;
  dismissOnScroll?: boolean;
  shouldShowRowSeparator?: boolean;
  shouldShowEmptyState?: boolean;
  emptyComponentStyle?: StyleProp<ViewStyle>;
  /** The empty view centres itself in the whole list. */
  isFlexWhenEmpty?: boolean;
  isHorizontal?: boolean;
};

type ItemProps = Omit<SearchResultProps, 'onPress'> & {
  Row: ComponentType<SearchResultProps>;
  onPress: Props['onSearchResultPress'];
};

/** Stays as it is while further pages arrive below it. */
const Item = memo(function Item({ Row, onPress, ...rowProps }: ItemProps) {
  return (
    <ItemErrorBoundary boundaryName="SearchItem">
      <Row {...rowProps} onPress={hit => onPress(hit, rowProps.index)} />
    </ItemErrorBoundary>
  );
});

const none: readonly SearchHit[] = [];

/** What a search has found, page by page. */
export function SearchResultsList({
  results,
  query,
  resultsNumberPages = 0,
  isSearching = false,
  querySearch,
  onSearchResultPress,
  customResultComponent: Row = SearchResultRow,
  listHeaderComponent,
  dismissOnScroll = true,
  shouldShowRowSeparator,
  shouldShowEmptyState = true,
  emptyComponentStyle,
  isFlexWhenEmpty = true,
  isHorizontal = false,
}: Props) {
  const { t } = useTexts();
  const searchQuery = query ?? '';
  const hits = results ?? none;
  const asked = useRef({ query: searchQuery, page: 0, hits: 0 });

  /** A page that brought nothing has failed, and is asked for again. */
  const askForMore = () => {
    if (isSearching) return;
    const last = asked.current;
    const isNewSearch = last.query !== searchQuery || hits.length < last.hits;
    const page = isNewSearch ? 1 : hits.length > last.hits ? last.page + 1 : last.page;
    if (resultsNumberPages <= page) return;
    asked.current = { query: searchQuery, page, hits: hits.length };
    querySearch(searchQuery, page);
  };

  const renderEmpty = () => {
    if (isSearching) return <Spinner />;
    if (!shouldShowEmptyState) return null;
    if (results === null && query != null) return <FailedSearch />;
    return <EmptySearch text={t('search_result.empty_state', { query: searchQuery })} />;
  };

  return (
    <FlatList
      data={hits}
      keyExtractor={({ objectID }) => objectID}
      renderItem={({ item, index }) => (
        <Item
          Row={Row}
          index={index}
          searchResult={item}
          searchQuery={searchQuery}
          onPress={onSearchResultPress}
          shouldShowSeparator={shouldShowRowSeparator}
        />
      )}
      getItemLayout={
        Row === SearchResultRow
          ? (_hits, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })
          : undefined
      }
      horizontal={isHorizontal}
      onEndReached={askForMore}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnScroll ? 'on-drag' : 'none'}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      ListHeaderComponent={listHeaderComponent}
      ListEmptyComponent={<View style={[styles.empty, emptyComponentStyle]}>{renderEmpty()}</View>}
      ListFooterComponent={
        hits.length > 0 ? <View style={styles.footer}>{isSearching && <Spinner style={styles.spinner} />}</View> : null
      }
      contentContainerStyle={isFlexWhenEmpty && hits.length === 0 && styles.stretched}
    />
  );
}

const styles = StyleSheet.create({
  stretched: { flexGrow: 1 },
  empty: { flexGrow: 1, justifyContent: 'center' },
  footer: { height: ITEM_HEIGHT, minWidth: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  spinner: { margin: 0 },
});
