import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { GroupRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import { OwnCard } from '@/feed/suggestedItems/OwnCard';

/** A group that the member runs or has been in lately. */
export function OwnGroup(row: ListItemProps) {
  const { name } = useDenormalizedData<Partial<GroupRecord>>(row.data);
  return <OwnCard {...row} entityType={entityTypes.GROUP} testID={`groupDisplayComponent${name}`} />;
}
