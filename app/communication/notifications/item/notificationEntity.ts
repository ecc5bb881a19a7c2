import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { CommentRecord } from '@/core/records/comment';
import type { MediaRecord } from '@/core/records/common';
import type { NotificationRecord } from '@/core/records/notification';
import type { PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';
import { useAppSelector } from '@/store/hooks';

/** What cards read of the things that notifications are about, whatever their kind. */
export type NotificationEntity = Partial<Omit<PostRecord, 'comments'>> &
  Pick<CommentRecord, 'text'> & {
    name?: string;
    listName?: string;
    description?: string;
    media?: MediaRecord | MediaRecord[] | null;
    // Group
    membersCount?: number;
    memberType?: string | null;
    privacyType?: string;
    groupType?: string;
    // Event
    startTime?: string;
    userRSVP?: number | string | null;
    // Page
    followed?: boolean;
    totalFollowed?: number;
    /** Of a review; a page keeps its own elsewhere. */
    rating?: number | object;
  };

/** The newest that is known of what a notification is about; nothing once that is gone. */
export function useNotificationEntity({ relatedEntity }: NotificationRecord): NotificationEntity | undefined {
  const { entityType, entityId = '' } = relatedEntity ?? {};
  const { entity } = useDenormalizedData<{ entity?: (NotificationEntity & { review?: NotificationEntity }) | null }>(
    relatedEntity,
  );
  const openedPage = useAppSelector(({ pages }) =>
    entityType === entityTypes.PAGE ? pages[entityId]?.data?.page : undefined,
  );
  return openedPage ?? (entityType === entityTypes.REVIEW ? entity?.review : entity) ?? undefined;
}
