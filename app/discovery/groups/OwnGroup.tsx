import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { GroupRecord } from '@/core/records/community';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';

/** A group that the member runs or has been in lately. */
export function OwnGroup({ data, index }: ListItemProps) {
  const { name } = useDenormalizedData<Partial<GroupRecord>>(data);
  return (
    <CarouselItem
      item={data}
      itemNumber={index}
      entityType={entityTypes.GROUP}
      size={CarouselItem.sizes.SMALL_ACTIONLESS}
      originType={originTypes.VIEW}
      componentName={componentNamesForAnalytics.FEED_ITEM}
      firstSlideStyle={atEdge}
      style={apart}
      testID={`groupDisplayComponent${name}`}
    />
  );
}

/** The strip keeps its distance itself. */
const atEdge = { marginLeft: 0 };
const apart = { marginRight: 15, marginBottom: 15 };
