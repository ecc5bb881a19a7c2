import { Suspense, use, useRef, useSyncExternalStore, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

const never = new Promise<never>(() => {});

function Content({ isAtRest, children }: { isAtRest: boolean; children: ReactNode }) {
  if (isAtRest) use(never);
  return children;
}

/** Known in the same frame, before the list measures itself. */
function useHasHeight(frame: RefObject<View | null>) {
  const hasHeight = useRef(true);
  return useSyncExternalStore(
    onChange => {
      const node: unknown = frame.current;
      const observer = new ResizeObserver(([entry]) => {
        hasHeight.current = entry !== undefined && entry.contentRect.height > 0;
        onChange();
      });
      if (node instanceof Element) observer.observe(node);
      return () => observer.disconnect();
    },
    () => hasHeight.current,
  );
}

/**
 * Leaves a list as it is while its screen is hidden. In a browser nothing there has a height, from which the list would
 * conclude that its rows have none, and lose the member's place.
 */
export function AtRest({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const hasHeight = useHasHeight(frame);
  return (
    <View ref={frame} style={styles.frame}>
      <Suspense>
        <Content isAtRest={!hasHeight}>{children}</Content>
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
