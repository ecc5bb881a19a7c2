import type { ComponentType, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollRef, ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { vardumColors } from '@/core/tokens';
import type { SchemaKey } from '@/store/normalisation/schemas';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

export type TopList<Element> = {
  apiQuery: QueryDescriptor;
  reducerStatePath: SlotPath<InfiniteScrollSlot<Element>>;
  EntityComponent: ComponentType<ListItemProps<Element>>;
  normalizedSchema?: SchemaKey;
  renewsOnReturn?: boolean;
};

type Props<Element> = {
  list: TopList<Element>;
  listRef: Ref<InfiniteScrollRef>;
  subheader: ReactNode;
  /** Once the list holds something. */
  isShown?: boolean;
};

/** A strip that takes room only while it holds something. */
export function TopSection<Element>({ list, listRef, subheader, isShown = false }: Props<Element>) {
  const { EntityComponent, normalizedSchema = 'MIXED_TYPE_ENTITIES', ...source } = list;
  return (
    <View style={!isShown && styles.collapsed} aria-hidden={!isShown}>
      {subheader}
      <InfiniteScroll<ListItemProps<Element>>
        horizontal
        disableRefresh
        ref={listRef}
        {...source}
        ListItemComponent={EntityComponent}
        normalizedSchema={normalizedSchema}
        ListErrorComponent={Nothing}
        contentContainerStyle={styles.strip}
      />
      <View style={styles.rule} />
    </View>
  );
}

/** The main list tells of a failure; the strip just isn't there. */
const Nothing = () => null;

const styles = StyleSheet.create({
  collapsed: { height: 0, overflow: 'hidden' },
  strip: { paddingHorizontal: 15 },
  rule: { height: 1, marginHorizontal: 15, marginBottom: 15, backgroundColor: vardumColors.b90 },
});
