import { createContext, use, type ReactNode } from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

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

/**
 * Scrolls a list's rows together with its header and sticky part. The list component would draw the sticky part a second
 * time while it sticks, and that copy would know nothing of what the member has typed or chosen in the first.
 */
function ListScroller({ children, ...scrollProps }: ScrollViewProps) {
  const { header, stickyHeader, gapBelow } = use(ListTop);
  return (
    <ScrollView
      // The rows to draw follow from these events, so that none may be left out.
      scrollEventThrottle={1}
      {...scrollProps}
      stickyHeaderIndices={stickyHeader ? afterHeader : undefined}>
      <View>{header}</View>
      {stickyHeader ? <View>{stickyHeader}</View> : null}
      {gapBelow ? <View style={[unanchored, { height: gapBelow }]} /> : null}
      {children}
    </ScrollView>
  );
}

export const renderListScroller = (props: ScrollViewProps) => <ListScroller {...props} />;
