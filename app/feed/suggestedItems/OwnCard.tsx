import { StyleSheet } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';

import { CarouselItem } from './CarouselItem';
import type { CarouselSize } from './carouselSizes';

type Props = ListItemProps<unknown> & { entityType: string; size?: CarouselSize; testID?: string };

/** A small card in the strip of what is the member's own, above all there is of a kind. */
export function OwnCard({ data, index, entityType, size = CarouselItem.sizes.SMALL_ACTIONLESS, testID }: Props) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <CarouselItem
      item={data}
      itemNumber={index}
      entityType={entityType}
      size={size}
      originType={originTypes.VIEW}
      componentName={componentNamesForAnalytics.FEED_ITEM}
      firstSlideStyle={styles.first}
      style={[styles.card, isRightToLeft ? styles.gapOnLeft : styles.gapOnRight]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  // Leaves room for the shadow.
  card: { marginBottom: 15 },
  // The strip keeps its distance itself.
  first: { marginLeft: 0 },
  gapOnLeft: { marginLeft: 15 },
  gapOnRight: { marginRight: 15 },
});
