import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { useAppSelector } from '@/store/hooks';
import { getSlot, type SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

// These follow the requests of a list by themselves, so that the list isn't drawn anew when one begins or ends.

type ListPath = SlotPath<InfiniteScrollSlot<unknown>>;

type NextPageProps = { reducerStatePath: ListPath; style?: StyleProp<ViewStyle> };

export function NextPageSpinner({ reducerStatePath, style }: NextPageProps) {
  const isWaiting = useAppSelector(state => getSlot(state, reducerStatePath)?.isFetchingBottom ?? false);
  if (!isWaiting) return null;
  return (
    <View style={[styles.nextPage, style]}>
      <Spinner size="large" style={styles.spinner} />
    </View>
  );
}

type EmptyListProps = { reducerStatePath: ListPath; empty: ReactNode; loading: ReactNode };

/** In place of the entries of a loaded list. One that has some, though none on its first pages, is
 * still looking for them. */
export function NoEntries({ reducerStatePath, empty, loading }: EmptyListProps) {
  const isEmpty = useAppSelector(state => {
    const { totalCount, isFetchingTop, isFetchingBottom } = getSlot(state, reducerStatePath) ?? {};
    return !totalCount || !(isFetchingTop || isFetchingBottom);
  });
  return isEmpty ? empty : loading;
}

const styles = StyleSheet.create({
  nextPage: { paddingVertical: 20 },
  spinner: { margin: 0 },
});
