import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';

import { CarouselItem } from './CarouselItem';
import type { CarouselSize } from './carouselSizes';

type Props = ListItemProps<unknown> & { entityType: string; size?: CarouselSize; testID?: string };

/** A small card in the strip of what is the member's own, above all there is of a kind. */
export const OwnCard = ({ data, index, entityType, size = CarouselItem.sizes.SMALL_ACTIONLESS, testID }: Props) => (
  <CarouselItem
    item={data}
    itemNumber={index}
    entityType={entityType}
    size={size}
    originType={originTypes.VIEW}
    componentName={componentNamesForAnalytics.FEED_ITEM}
    firstSlideStyle={atEdge}
    style={apart}
    testID={testID}
  />
);

/** The strip keeps its distance itself. */
const atEdge = { marginLeft: 0 };
const apart = { marginRight: 15, marginBottom: 15 };
