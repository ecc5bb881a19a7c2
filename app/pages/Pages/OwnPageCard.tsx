import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { PageRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import { OwnCard } from '@/feed/suggestedItems/OwnCard';

/** A page that the member owns or follows. */
export const OwnPageCard = (row: ListItemProps<PageRecord>) => (
  <OwnCard {...row} entityType={entityTypes.PAGE} testID={`pageDisplayComponent${row.data.name}`} />
);
