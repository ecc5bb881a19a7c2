import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewabilityConfig, ViewStyle } from 'react-native';

import type { CustomFetchAction, PagedList } from '@/store/actions/pagedListActions';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import type { FirstPageOptions } from './useFirstPage';

/** What the list tells each row: an element of its slot, mostly an id, and where it stands. */
export type ListItemProps<Element = string> = {
  data: Element;
  index: number;
  hasExtraBottomComponent?: boolean;
};

/** Whatever else a row needs is the same for all rows. */
type SharedProps<Row> = Omit<Row, keyof ListItemProps>;

type Item<Row> = {
  ListItemComponent: ComponentType<Row>;
} & (object extends SharedProps<Row> ? { listItemProps?: SharedProps<Row> } : { listItemProps: SharedProps<Row> });

type Source =
  | { apiQuery: QueryDescriptor; customFetchAction?: undefined }
  /** Reads a page elsewhere than at the main API. */
  | { apiQuery: { params?: object }; customFetchAction: CustomFetchAction };

/** A row that is no entry, such as a heading between two of them. */
export type ExtraRow = { nonListItem: true; id: string; component: ReactElement };

export type ViewableItemsChange<Element> = { changed: { item: Element | ExtraRow; isViewable: boolean }[] };

export type InfiniteScrollRef = {
  /** Loads the list anew. */
  fetchTop: () => Promise<void>;
  fetchBottom: () => void;
  /** `viewOffset`: how much further; a negative one leaves room above the entry. */
  scrollToIndex: (place: { index: number; animated?: boolean; viewOffset?: number }) => void;
  /** An empty list scrolls only by force. */
  scrollToOffset: (place: { offset: number; animated?: boolean; force?: boolean }) => void;
};

type Look<Element> = {
  /** Scrolls away; below it, `stickyHeader` stays at the top. */
  ListHeaderComponent?: ReactNode;
  stickyHeader?: ReactNode;
  /** What the sticky part has given up of its height: the rows stay where they are. */
  gapBelowStickyHeader?: number;
  /** Above the entries, always and once they are loaded. */
  extraTopComponentIndependent?: ReactNode;
  extraTopComponent?: ReactNode;
  /** Below the entries once they are loaded. */
  extraBottomComponent?: ReactNode;
  ListFooterComponent?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;

  ListLoadingComponent?: ReactNode;
  ListEmptyComponent?: ReactNode;
  /** In place of a list that fails to load; without it the error goes to the boundary around the list. */
  ListErrorComponent?: ComponentType<{ onRefresh: () => void }>;

  /** Drawn as entries, before those of the slot. */
  addedData?: readonly Element[];
  /** Gives the rows to draw. */
  dataMutator?: (entries: readonly Element[]) => readonly (Element | ExtraRow)[];
  keyExtractor?: (element: Element, index: number) => string;
  /** A strip; for short lists. */
  horizontal?: boolean;
  numColumns?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type Behaviour<Element> = FirstPageOptions & {
  disableRefresh?: boolean;
  disableFetchBottom?: boolean;
  showRefreshingSpinner?: boolean;
  /** Whenever the slot's list has changed. */
  onUpdate?: (entries?: readonly Element[] | null) => void;
  viewabilityConfig?: ViewabilityConfig;
  onViewableItemsChanged?: (change: ViewableItemsChange<Element>) => void;
} & Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'keyboardDismissMode' | 'testID'>;

/** The type of the rows follows from their component, and the slot must hold what they draw. */
export type InfiniteScrollProps<Row extends { data: unknown }> = Source &
  Pick<PagedList, 'normalizedSchema' | 'options'> &
  Item<Row> &
  Look<Row['data']> &
  Behaviour<Row['data']> & {
    ref?: Ref<InfiniteScrollRef>;
    reducerStatePath: SlotPath<InfiniteScrollSlot<Row['data']>>;
  };
