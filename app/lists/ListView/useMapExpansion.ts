import { useEffect, useRef, useState, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import type { ListRecord } from '@/core/records/community';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { analytics } from '@/telemetry/analytics';

type Options = Pick<ScreenProps<'ListView'>, 'navigation'> & {
  list: ListRecord;
  /** Another city may have no places. */
  hasMap: boolean;
  scroller: RefObject<InfiniteScrollRef | null>;
};

/** Scrolled by less, the page hasn't left the open map. */
const TOLERANCE = 20;

/** Whether a list's map fills the screen. Going back folds it, and so does scrolling on to the items. */
export function useMapExpansion({ list, hasMap, navigation, scroller }: Options) {
  const [isExpanded, setIsExpanded] = useState(false);
  const lastOffset = useRef(0);

  if (isExpanded && !hasMap) setIsExpanded(false);
  useEffect(() => {
    if (!isExpanded) return;
    navigation.setParams({ hideCustomTabBar: true });
    return () => navigation.setParams({ hideCustomTabBar: false });
  }, [isExpanded, navigation]);

  const expand = () => {
    scroller.current?.scrollToOffset({ offset: 0, animated: true });
    setIsExpanded(true);
    analytics.actionEvents.listMapView({ listId: list.id, listName: list.name }).dispatch();
  };
  const fold = () => setIsExpanded(false);
  useBackHandler(() => {
    if (isExpanded) fold();
    return isExpanded;
  });

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (isExpanded && y > lastOffset.current && y > TOLERANCE) fold();
    lastOffset.current = y;
  };
  return { isExpanded, expand, fold, followScroll };
}
