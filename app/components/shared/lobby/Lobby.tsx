import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useComponentSize } from '@/components/kit/hooks/useComponentSize';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollProps, InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { isEqual } from '@/core/collections';

import { useScrolledPast } from '../headers/useScrolledPast';
import { ScreenErrorBoundary } from '../ScreenErrorBoundary';

/** What a bar of filters takes from the lobby. */
export type LobbyBar<Filters> = {
  filters: Filters;
  applyAction: (filters: Filters) => void;
  /** The list is scrolled down, and the bar keeps to one line. */
  isOneRow: boolean;
};

type Props<Row extends { data: unknown }, Filters> = InfiniteScrollProps<Row> & {
  ListHeaderComponent?: undefined;
  stickyHeader?: undefined;
  /** Scrolls away. */
  head?: ReactNode;
  /** Held by the screen, which makes the query from them. */
  filters: Filters;
  onFilter: (filters: Filters) => void;
  /** Stays at the top: `bar => <FiltersExpandable {...bar} ... />`. */
  renderBar?: (bar: LobbyBar<Filters>) => ReactNode;
  /** How far the list scrolls before the bar folds; not before it has reached the top. */
  foldsAt?: number;
};

type AnyRow = ListItemProps<unknown>;

/** Of a bar on one line, with its distance to the rows. */
const FOLDED_HEIGHT = 66;

/** Until it is laid out. */
const NOWHERE = { height: 0 };

/** Tells when the list beside it is drawn anew, as it is after a failure. */
function Arrival({ onArrive }: { onArrive: () => void }) {
  const tell = useEffectEvent(onArrive);
  useEffect(() => tell(), []);
  return null;
}

/**
 * The list of all there is of a kind, below a head and a bar of filters that stays in sight. Another choice of filters
 * changes the rows and nothing else: the bar stays where it is, also while the list loads or holds little.
 */
export function Lobby<Row extends { data: unknown }, Filters extends object>(props: Props<Row, Filters>): ReactElement;
export function Lobby({ ref, head, filters, onFilter, renderBar, foldsAt = 100, ...list }: Props<AnyRow, object>) {
  const scroller = useRef<InfiniteScrollRef>(null);
  const offset = useRef(0);
  const [{ height: frameHeight } = NOWHERE, measureFrame] = useComponentSize();
  const [{ height: headHeight } = NOWHERE, measureHead] = useComponentSize();
  const [barHeight, setBarHeight] = useState(0);
  // Another list may stand below the same filters, as that of the member's own events.
  const { reducerStatePath } = list;
  const [first] = useState({ filters, reducerStatePath });
  const isFirst = filters === first.filters && reducerStatePath === first.reducerStatePath;

  // The rows stay where they are when the bar folds above them.
  const foldedAway = Math.max(0, barHeight - FOLDED_HEIGHT);
  const foldingPoint = Math.max(foldsAt, headHeight + foldedAway);
  const { isPast: isFolded, followScroll } = useScrolledPast(foldingPoint);

  useImperativeHandle(ref, () => ({
    fetchTop: async () => scroller.current?.fetchTop(),
    fetchBottom: () => scroller.current?.fetchBottom(),
    scrollToIndex: place => scroller.current?.scrollToIndex(place),
    scrollToOffset: place => scroller.current?.scrollToOffset(place),
  }));

  const showFirstRow = useEffectEvent(() => {
    if (isFolded) scroller.current?.scrollToOffset({ offset: foldingPoint, animated: false, force: true });
    else if (offset.current < headHeight)
      scroller.current?.scrollToOffset({ offset: headHeight, animated: true, force: true });
  });
  const measureBar = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Below another screen a browser gives it no height.
    if (!isFolded && layout.height > 0) setBarHeight(layout.height);
  };

  const shown = useRef(first);
  useEffect(() => {
    if (shown.current.filters === filters && shown.current.reducerStatePath === reducerStatePath) return;
    shown.current = { filters, reducerStatePath };
    showFirstRow();
  }, [filters, reducerStatePath]);

  // A new list begins at its top, where bar and header would have to unfold.
  const returnToPlace = () => {
    const place = Math.min(offset.current, foldingPoint);
    if (place > 0) scroller.current?.scrollToOffset({ offset: place, animated: false, force: true });
  };

  const apply = (next: object) => {
    if (!isEqual(next, filters)) onFilter(next);
  };

  const props: InfiniteScrollProps<AnyRow> = {
    ...list,
    ListHeaderComponent: <View onLayout={measureHead}>{head}</View>,
    stickyHeader: renderBar && (
      <View onLayout={measureBar} style={[styles.bar, isFolded && foldedAway > 0 && styles.folded]}>
        {renderBar({ filters, applyAction: apply, isOneRow: isFolded })}
      </View>
    ),
    gapBelowStickyHeader: isFolded ? foldedAway : 0,
    contentContainerStyle: [!isFirst && { minHeight: foldingPoint + frameHeight }, list.contentContainerStyle],
    onScroll: event => {
      offset.current = event.nativeEvent.contentOffset.y;
      followScroll(event);
      list.onScroll?.(event);
    },
  };
  return (
    // The filters outlast a failure.
    <ScreenErrorBoundary>
      <View onLayout={measureFrame} style={styles.frame}>
        <InfiniteScroll {...props} ref={scroller} />
        <Arrival onArrive={returnToPlace} />
        <ChangeCover content={JSON.stringify([reducerStatePath, filters])} />
      </View>
    </ScreenErrorBoundary>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // Rows that pass below its edge take touches.
  bar: { pointerEvents: 'box-none' },
  folded: { height: FOLDED_HEIGHT },
});
