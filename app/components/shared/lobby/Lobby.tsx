import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { isEqual } from '@/core/collections';

import { useScrolledPast } from '../headers/useScrolledPast';

/** What a bar of filters takes from the lobby. */
export type LobbyBar<Filters> = {
  filters: Filters;
  applyAction: (filters: Filters) => void;
  /** The list is scrolled down, and the bar keeps to one line. */
  isOneRow: boolean;
};

type Props<Row extends { data: unknown }, Filters> = Omit<
  InfiniteScrollProps<Row>,
  'ListHeaderComponent' | 'stickyHeader' | 'ref'
> & {
  /** Scrolls away. */
  head?: ReactNode;
  /** Held by the screen, which makes the query from them. */
  filters: Filters;
  onFilter: (filters: Filters) => void;
  /** Stays at the top: `bar => <FiltersExpandable {...bar} ... />`. */
  renderBar?: (bar: LobbyBar<Filters>) => ReactNode;
  /** How far the list scrolls before the bar folds. */
  foldsAt?: number;
};

type AnyRow = ListItemProps<unknown>;

/** The list of all there is of a kind, below a head and a bar of filters that stays in sight. */
export function Lobby<Row extends { data: unknown }, Filters extends object>(props: Props<Row, Filters>): ReactElement;
export function Lobby({ head, filters, onFilter, renderBar, foldsAt = 100, ...list }: Props<AnyRow, object>) {
  const scroller = useRef<InfiniteScrollRef>(null);
  const [headHeight, setHeadHeight] = useState(0);
  const { isPast, followScroll } = useScrolledPast(foldsAt);

  const shown = useRef(filters);
  useEffect(() => {
    if (shown.current !== filters)
      scroller.current?.scrollToOffset({ offset: headHeight, animated: true, force: true });
    shown.current = filters;
  }, [filters, headHeight]);

  const apply = (next: object) => {
    if (isEqual(next, filters)) return;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onFilter(next);
  };
  const props = {
    ...list,
    ListHeaderComponent: <View onLayout={event => setHeadHeight(event.nativeEvent.layout.height)}>{head}</View>,
    stickyHeader: renderBar?.({ filters, applyAction: apply, isOneRow: isPast }),
    onScroll: event => {
      followScroll(event);
      list.onScroll?.(event);
    },
  } as InfiniteScrollProps<AnyRow>;
  return <InfiniteScroll {...props} ref={scroller} />;
}
