import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { SubHeader, type SubHeaderTab } from '@/components/kit/layout/SubHeader';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { postViewTracker } from '@/components/lists/postViewTracker';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { boundaryNames } from '@/core/vocabulary/interface';
import { useAppSelector } from '@/store/hooks';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { getSlot } from '@/store/slots/paths';

import { feedKey } from './Feed';
import { FeedItem, type FeedItemProps } from './FeedItem';

type AnyList = Omit<
  InfiniteScrollProps<ListItemProps<unknown>>,
  'ref' | 'apiQuery' | 'customFetchAction' | 'ListItemComponent' | 'listItemProps'
>;

/** What differs from tab to tab. */
type TabList = Pick<
  AnyList,
  | 'reducerStatePath'
  | 'normalizedSchema'
  | 'keyExtractor'
  | 'ListEmptyComponent'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'extraTopComponentIndependent'
>;

/** Draws what its tab's slot holds. The type is a method's, since each tab has elements of another kind. */
type Row = { draw(props: ListItemProps<unknown>): ReactNode }['draw'];

/** Without rows of its own, a tab is a feed. */
export type FeedTab = SubHeaderTab &
  TabList & {
    apiQuery: QueryDescriptor;
    ListItemComponent?: Row;
    listItemProps?: object;
  };

export type FeedWithSubheaderRef = {
  /** Of a tab, which then shows. An empty tab that shows already scrolls only by force. */
  scrollToOffset: (place: { offset: number; tab?: string; force?: boolean }) => void;
  /** Loads the tab on show anew. */
  refreshFeed: () => void;
};

type Props = Omit<AnyList, keyof TabList | 'ListLoadingComponent'> &
  Pick<FeedItemProps, 'screenContextType' | 'screenContextId' | 'scrollToFeedTop' | 'originType'> & {
    ref?: Ref<FeedWithSubheaderRef>;
    tabs: readonly FeedTab[];
    /** Shows until the member has chosen a tab. */
    initialTabValue?: string;
    /** Above the tabs. */
    ListHeaderComponent?: ReactNode;
    fullWidth?: boolean;
    activeUnderlineColor?: string;
    subheaderStyle?: StyleProp<ViewStyle>;
  };

const loading = <EntitiesLoadingState />;

/** A feed whose header ends with tabs, each with a list of its own. */
export function FeedWithSubheader({
  ref,
  tabs,
  initialTabValue,
  ListHeaderComponent,
  fullWidth,
  activeUnderlineColor,
  subheaderStyle,
  screenContextType,
  screenContextId,
  scrollToFeedTop,
  originType,
  ...listProps
}: Props) {
  const list = useRef<InfiniteScrollRef>(null);
  const refreshFeed = () => void list.current?.fetchTop();

  const [chosenTab, setChosenTab] = useState<string>();
  const tab = tabs.find(({ value }) => value === (chosenTab ?? initialTabValue)) ?? tabs[0];

  const isLoaded = useAppSelector(state => Boolean(tab && getSlot(state, tab.reducerStatePath)?.data));
  const seenTabs = useRef<string[]>([]);
  /** What a tab still holds from an earlier visit may be old. The first tab, and empty ones, load by themselves. */
  const renewTab = useEffectEvent(() => {
    if (!tab || seenTabs.current.includes(tab.value)) return;
    if (isLoaded && seenTabs.current.length > 0) refreshFeed();
    seenTabs.current.push(tab.value);
  });
  useEffect(() => renewTab(), [tab?.value]);

  const offsetAfterSwitch = useRef<number>(undefined);
  const scrollAfterSwitch = useEffectEvent(() => {
    const offset = offsetAfterSwitch.current;
    offsetAfterSwitch.current = undefined;
    if (offset !== undefined) list.current?.scrollToOffset({ offset, force: true });
  });
  useEffect(() => scrollAfterSwitch(), [tab?.value]);

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ tab: wanted = tab?.value, ...place }) => {
      if (wanted === tab?.value) return list.current?.scrollToOffset(place);
      offsetAfterSwitch.current = place.offset;
      setChosenTab(wanted);
    },
    refreshFeed,
  }));

  if (!tab) return null;
  const { ListItemComponent: ownRow, listItemProps, ...tabList } = tab;
  const row: Row = ownRow ?? FeedItem;
  const feedProps = {
    feedPath: tab.reducerStatePath,
    screenContextType,
    screenContextId,
    scrollToFeedTop,
    refreshFeed,
    originType,
  };
  return (
    <ScreenErrorBoundary boundaryName={boundaryNames.FEED}>
      <InfiniteScroll
        ref={list}
        keyExtractor={feedKey}
        viewabilityConfig={postViewTracker.postViewabilityConfig}
        onViewableItemsChanged={postViewTracker.handleFeedViewableItemsChange}
        {...listProps}
        {...tabList}
        ListItemComponent={row}
        listItemProps={ownRow ? listItemProps : { ...feedProps, ...listItemProps }}
        ListLoadingComponent={loading}
        ListHeaderComponent={
          <>
            {ListHeaderComponent}
            <SubHeader
              tabs={tabs}
              activeTab={tab.value}
              onTabChange={setChosenTab}
              fullWidth={fullWidth}
              activeUnderlineColor={activeUnderlineColor}
              style={subheaderStyle}
            />
            {tab.ListHeaderComponent}
          </>
        }
      />
    </ScreenErrorBoundary>
  );
}
