import { StyleSheet } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { PageRecord } from '@/core/records/community';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';

/** A page that the member owns or follows. */
export function OwnPageCard({ data, index }: ListItemProps<PageRecord>) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <CarouselItem
      item={data}
      entityType={entityTypes.PAGE}
      itemNumber={index}
      size={CarouselItem.sizes.SMALL_ACTIONLESS}
      originType={originTypes.VIEW}
      componentName={componentNamesForAnalytics.FEED_ITEM}
      style={isRightToLeft ? styles.gapOnLeft : styles.gapOnRight}
      firstSlideStyle={styles.first}
      testID={`pageDisplayComponent${data.name}`}
    />
  );
}

const styles = StyleSheet.create({
  gapOnLeft: { marginLeft: 10 },
  gapOnRight: { marginRight: 10 },
  // The strip has a margin of its own.
  first: { marginLeft: 0 },
});
