import { slotPath } from '@/store/slots/paths';

type EntityFeed = {
  /** Of a group, a page, an event or a member. */
  entityId: string;
  /** A variant that administrators can choose. */
  personalized?: 'v1';
  /** The post that comes first. */
  firstPostId?: string;
};

/** Where the feed of one entity comes from and is kept. */
export const getEntityFeedInfiniteScrollProps = ({ entityId, ...params }: EntityFeed) => ({
  apiQuery: { domain: 'feed', key: 'entity', params: { id: entityId, ...params } } as const,
  reducerStatePath: slotPath('entityFeed', entityId),
});
