import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';

type Props = ListItemProps & { entityType: string; testID?: string };

/** A small card in the strip of what is the member's own, above all there is of a kind. */
export const OwnCard = ({ data, index, entityType, testID }: Props) => (
  <CarouselItem
    item={data}
    itemNumber={index}
    entityType={entityType}
    size={CarouselItem.sizes.SMALL_ACTIONLESS}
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
