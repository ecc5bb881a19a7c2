import { createContext, use, type ReactNode } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';

type Top = {
  header?: ReactNode;
  stickyHeader?: ReactNode;
  /** What the sticky part has given up of its height, so that the rows stay where they are. */
  gapBelow?: number;
};

/** What scrolls above the rows of the list inside. */
export const ListTop = createContext<Top>({});

const afterHeader = [1];

/** A browser keeps in place what it sees; this it lets go, or the list would jump when it gives way to rows. */
export const unanchored = { width: '100%', overflowAnchor: 'none' } as const;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * A browser's event looks where the list is only when it is read, and the last one comes a moment after the scrolling:
 * too late, if the list has been hidden or taken away meanwhile. It then seems to be at its top, and to have no height.
 */
export const whileOnShow = (listener?: (event: ScrollEvent) => void) => (event: ScrollEvent) => {
  const { contentOffset, layoutMeasurement } = event.nativeEvent;
  if (layoutMeasurement.height === 0) return;
  const place = { x: contentOffset.x, y: contentOffset.y };
  listener?.({ ...event, nativeEvent: { ...event.nativeEvent, contentOffset: place } });
};

/**
 * Scrolls a list's rows together with its header and sticky part. The list component would draw the sticky part a second
 * time while it sticks, and that copy would know nothing of what the member has typed or chosen in the first.
 */
function ListScroller({ children, onScroll, ...scrollProps }: ScrollViewProps) {
  const { header, stickyHeader, gapBelow } = use(ListTop);
  return (
    <ScrollView
      // The rows to draw follow from these events, so that none may be left out.
      scrollEventThrottle={1}
      {...scrollProps}
      onScroll={whileOnShow(onScroll)}
      stickyHeaderIndices={stickyHeader ? afterHeader : undefined}>
      <View>{header}</View>
      {stickyHeader ? <View>{stickyHeader}</View> : null}
      {gapBelow ? <View style={[unanchored, { height: gapBelow }]} /> : null}
      {children}
    </ScrollView>
  );
}

export const renderListScroller = (props: ScrollViewProps) => <ListScroller {...props} />;
