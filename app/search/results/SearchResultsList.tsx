import { memo, useRef, type ComponentType, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { useWheelForPage } from '@/components/kit/hooks/useWheelForPage';
import { sideways } from '@/components/kit/layout/sideways';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { FailedLoading } from '@/components/shared/FailedLoading';
import type { UserRecord } from '@/core/records/member';
import type { SearchHit } from '@/core/records/search';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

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
  /** The last one in the results, from 0. */
  page?: number;
  /** How many pages there are for the query. */
  resultsNumberPages?: number;
  isSearching?: boolean;
  /** Asks for a further page. */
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
  /** Names in the logs what a row that fails to draw is. */
  boundaryName?: string;
};

type ItemProps = Omit<SearchResultProps, 'onPress'> & {
  Row: ComponentType<SearchResultProps>;
  onPress: Props['onSearchResultPress'];
  boundaryName: string;
};

/** Stays as it is while further pages arrive below it. */
const Item = memo(function Item({ Row, onPress, boundaryName, ...rowProps }: ItemProps) {
  return (
    <ItemErrorBoundary boundaryName={boundaryName}>
      <Row {...rowProps} onPress={hit => onPress(hit, rowProps.index)} />
    </ItemErrorBoundary>
  );
});

/** The index keeps names of lists with a gap for the member's place. */
const fillName = (hit: SearchHit, user: UserRecord | null) =>
  hit.entityType === entityTypes.LIST && hit.name
    ? { ...hit, name: parseNamePlaceholder({ ...hit, name: hit.name }, user) }
    : hit;

/** What a search has found, page by page. */
export function SearchResultsList({
  results,
  query,
  page = 0,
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
  boundaryName = 'SearchItem',
}: Props) {
  const { t } = useTexts();
  const searchQuery = query ?? '';
  const user = useUser();
  const hits = results?.map(hit => fillName(hit, user)) ?? [];
  const isTurned = useIsRightToLeft() && isHorizontal;
  const list = useRef<FlatList>(null);
  useWheelForPage(list, isTurned);

  const askForMore = () => {
    if (!isSearching && resultsNumberPages > page + 1) querySearch(searchQuery, page + 1);
  };

  const renderEmpty = () => {
    if (isSearching) return <Spinner />;
    if (!shouldShowEmptyState) return null;
    if (results === null && query != null) return <FailedLoading onRetry={() => querySearch(searchQuery, 0)} />;
    return <EmptySearch text={t('search_result.empty_state', { query: searchQuery })} />;
  };

  return (
    <FlatList
      ref={list}
      data={hits}
      keyExtractor={({ objectID }) => objectID}
      renderItem={({ item, index }) => (
        <Item
          Row={Row}
          boundaryName={boundaryName}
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
      {...(isHorizontal && sideways)}
      inverted={isTurned}
      onEndReached={askForMore}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={dismissOnScroll ? 'on-drag' : 'none'}
      showsVerticalScrollIndicator={false}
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
