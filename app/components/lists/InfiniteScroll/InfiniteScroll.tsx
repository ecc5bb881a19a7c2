import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type ReactElement } from 'react';
import { FlatList, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useWheelForPage } from '@/components/kit/hooks/useWheelForPage';
import { MissingFieldsContext, useMissingFields } from '@/components/kit/inputs/missingFields';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Spinner } from '@/components/kit/states/Spinner';
import { isObject, keyOf, throttle } from '@/core/collections';

import { AtRest } from './AtRest';
import { ListCell } from './ListCell';
import { ListRow } from './ListRow';
import { ListTop, renderListScroller, unanchored, whileOnShow } from './ListScroller';
import { RefreshControl } from './RefreshControl';
import type { ExtraRow, InfiniteScrollProps, ListItemProps } from './types';
import { useFirstPage } from './useFirstPage';
import { END_THRESHOLD, useNextPages } from './useNextPages';
import { useOwnSlot } from './useOwnSlot';
import { NextPageSpinner, NoEntries } from './waiting';

type ScrollPlace = { index: number; animated?: boolean; viewOffset?: number };

type PlatformList = {
  scrollToIndex: (place: ScrollPlace) => unknown;
  scrollToOffset: (place: { offset: number; animated?: boolean }) => void;
  recordInteraction: () => void;
  getScrollableNode?: () => unknown;
  getAbsoluteLastScrollOffset?: () => number;
};

const isExtraRow = (row: unknown): row is ExtraRow => isObject(row) && 'nonListItem' in row;

const keyByEntry = (entry: unknown, index: number) => {
  const key = keyOf(entry);
  return isObject(key) ? String(index) : String(key);
};

/** Between two calls of a listener to the scrolling. */
const SCROLL_PAUSE = 50;

/** The list behind all feeds and lists of the server. The store keeps its entries, at a place that the screen names. */
export function InfiniteScroll<Row extends { data: unknown }>(props: InfiniteScrollProps<Row>): ReactElement;
export function InfiniteScroll(props: InfiniteScrollProps<ListItemProps<unknown>>) {
  const { ref, reducerStatePath, normalizedSchema, options, horizontal = false, numColumns } = props;
  const { ListItemComponent, listItemProps, addedData, dataMutator, keyExtractor = keyByEntry } = props;
  const { ListLoadingComponent, ListErrorComponent } = props;
  const {
    disableRefresh = false,
    disableFetchBottom = false,
    showRefreshingSpinner = true,
    onUpdate,
    onScroll,
  } = props;

  const source = props.customFetchAction
    ? { query: props.apiQuery, customFetchAction: props.customFetchAction }
    : { query: props.apiQuery };
  const list = { ...source, reducerStatePath, normalizedSchema, options };
  const slot = useOwnSlot(list);
  const { data: entries, isFetchingTop = false } = slot;
  const hasEntries = Boolean(entries?.length);

  const { load, hasLoaded, failure } = useFirstPage(list, slot, props);
  const nextPages = useNextPages(list, slot, !disableFetchBottom);

  const isRightToLeft = useIsRightToLeft();

  const platformList = useRef<PlatformList>(null);
  /** Where the list is wanted that rests below another screen. */
  const wantedPlace = useRef<ScrollPlace>(undefined);
  const keepPlatformList = (shown: PlatformList | null) => {
    platformList.current = shown;
    const place = wantedPlace.current;
    if (!shown || !place) return;
    wantedPlace.current = undefined;
    // Once it knows its rows again.
    requestAnimationFrame(() => void shown.scrollToIndex(place));
  };
  // At the first touch the list looks for all rows that it has last seen. One that has grown shorter since would throw.
  useEffect(() => platformList.current?.recordInteraction(), []);
  useWheelForPage(platformList, horizontal && isRightToLeft);
  useImperativeHandle(ref, () => ({
    fetchTop: () => load(),
    fetchBottom: nextPages.onEndReached,
    scrollToIndex: place => {
      if (!hasEntries) return;
      if (platformList.current) void platformList.current.scrollToIndex(place);
      else wantedPlace.current = place;
    },
    scrollToOffset: ({ force = false, ...place }) =>
      (hasEntries || force) && platformList.current?.scrollToOffset(place),
  }));

  const missing = useMissingFields({
    getOffset: () => platformList.current?.getAbsoluteLastScrollOffset?.(),
    scrollTo: offset => platformList.current?.scrollToOffset({ offset, animated: true }),
  });

  const tellUpdate = useEffectEvent(() => onUpdate?.(entries));
  useEffect(() => tellUpdate(), [entries]);

  if (failure && !ListErrorComponent) throw failure.error;

  const refresh = () => void load();
  const isRefreshing = showRefreshingSpinner && hasEntries && isFetchingTop && (!ListLoadingComponent || hasLoaded);
  const renderInstead = () => {
    if (failure && ListErrorComponent) return <ListErrorComponent onRefresh={refresh} />;
    const loading = ListLoadingComponent ?? (horizontal ? null : <Spinner size="large" style={styles.loading} />);
    if (!entries) return loading;
    return <NoEntries reducerStatePath={reducerStatePath} empty={props.ListEmptyComponent} loading={loading} />;
  };

  const loaded = addedData ? [...addedData, ...(entries ?? [])] : (entries ?? []);
  const top = (
    <>
      {horizontal && props.ListHeaderComponent}
      {props.extraTopComponentIndependent}
      <MissingFieldsContext value={missing}>{entries && props.extraTopComponent}</MissingFieldsContext>
    </>
  );
  const bottom = (
    <>
      {!hasEntries && renderInstead()}
      {entries && props.extraBottomComponent}
      {!horizontal && <NextPageSpinner reducerStatePath={reducerStatePath} style={props.footerStyle} />}
      {props.ListFooterComponent}
    </>
  );

  const tellScroll = onScroll && throttle(onScroll, SCROLL_PAUSE);
  const common = {
    data: dataMutator ? dataMutator(loaded) : loaded,
    keyExtractor: (row: unknown, index: number) => (isExtraRow(row) ? row.id : keyExtractor(row, index)),
    renderItem: ({ item, index }: { item: unknown; index: number }) =>
      isExtraRow(item) ? (
        item.component
      ) : (
        // The list gives a row's place to another entry, which must not find the state of the one before.
        <ListRow
          key={keyExtractor(item, index)}
          Component={ListItemComponent}
          shared={listItemProps}
          data={item}
          index={index}
          hasExtraBottomComponent={Boolean(props.extraBottomComponent)}
        />
      ),
    ListHeaderComponent: top,
    ListFooterComponent: bottom,
    ListFooterComponentStyle: [!horizontal && unanchored, !hasEntries && styles.filling],
    contentContainerStyle: [!hasEntries && styles.filling, props.contentContainerStyle],
    onEndReached: nextPages.onEndReached,
    onEndReachedThreshold: END_THRESHOLD,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      nextPages.onScroll(event.nativeEvent);
      tellScroll?.(event);
    },
    onLayout: props.onLayout,
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    keyboardShouldPersistTaps: 'always' as const,
    keyboardDismissMode: props.keyboardDismissMode ?? 'on-drag',
    testID: props.testID,
  };

  if (horizontal) {
    return (
      <FlatList
        {...sideways}
        {...common}
        ref={keepPlatformList}
        onScroll={whileOnShow(common.onScroll)}
        inverted={isRightToLeft}
        ListHeaderComponentStyle={turnedRow(isRightToLeft)}
      />
    );
  }
  return (
    <AtRest>
      <ListTop
        value={{
          header: props.ListHeaderComponent,
          stickyHeader: props.stickyHeader,
          gapBelow: props.gapBelowStickyHeader,
        }}>
        <FlashList
          {...common}
          ref={keepPlatformList}
          renderScrollComponent={renderListScroller}
          CellRendererComponent={ListCell}
          numColumns={numColumns}
          removeClippedSubviews={false}
          // New entries show at the top, not above the screen.
          maintainVisibleContentPosition={{ disabled: true }}
          refreshControl={disableRefresh ? undefined : <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          viewabilityConfig={props.viewabilityConfig}
          onViewableItemsChanged={props.onViewableItemsChanged}
        />
      </ListTop>
    </AtRest>
  );
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  loading: { margin: 0, marginTop: '20%' },
});
