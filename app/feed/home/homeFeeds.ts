import type { CommunityRecord, UserRecord } from '@/core/records/member';
import { i18n } from '@/i18n/i18n';
import type { Texts } from '@/i18n/useTexts';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { slotPath, type SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

/** The feeds of the home tab. Members see the first one; administrators choose. */
export const feeds = {
  NEWS_FEED: 'myFeed',
  NEWS_FEED_V2: 'myFeed_v2',
  NEWS_FEED_V3: 'myFeed_v3',
  COMMUNITY_FEED: 'community',
  NATIONALITY_FEED: 'nationality',
  SCHEDULED_POSTS: 'scheduled',
} as const;

type Place = { communityId?: string; contextCountryCode?: number[]; nationalityGroupId?: string };

type FeedSource = { apiQuery: QueryDescriptor; reducerStatePath: SlotPath<InfiniteScrollSlot> };

/** Where a feed comes from; a name that isn't known stands for the member's own one. */
export function getFeedSource(name: string, { nationalityGroupId = '', ...place }: Place): FeedSource {
  const readNews = (personalized: true | 'v2' | 'v3'): FeedSource => ({
    apiQuery: { domain: 'feed', key: 'news', params: { ...place, personalized } },
    reducerStatePath: slotPath('newsFeed'),
  });
  switch (name) {
    case feeds.NEWS_FEED_V2:
      return readNews('v2');
    case feeds.NEWS_FEED_V3:
      return readNews('v3');
    case feeds.COMMUNITY_FEED:
      return {
        apiQuery: { domain: 'feed', key: 'community', params: place },
        reducerStatePath: slotPath('communityFeed'),
      };
    case feeds.NATIONALITY_FEED:
      return {
        apiQuery: { domain: 'feed', key: 'nationality', params: { nationalityGroupId } },
        reducerStatePath: slotPath('communityFeed'),
      };
    case feeds.SCHEDULED_POSTS:
      return {
        apiQuery: { domain: 'scheduledPosts', key: 'getPosts' },
        reducerStatePath: slotPath('scheduledPosts'),
      };
    default:
      return readNews(true);
  }
}

type Viewer = { selectedCommunity: Partial<CommunityRecord>; user?: UserRecord | null };

/** The tabs above the home feed; that of a community bears the name of its city. */
export const getAdminFeeds = ({ selectedCommunity, user }: Viewer, { t }: Pick<Texts, 't'> = i18n) =>
  [
    feeds.NEWS_FEED,
    feeds.NEWS_FEED_V2,
    feeds.NEWS_FEED_V3,
    feeds.COMMUNITY_FEED,
    feeds.NATIONALITY_FEED,
    feeds.SCHEDULED_POSTS,
  ].map(value => {
    const cityName =
      value === feeds.COMMUNITY_FEED ? selectedCommunity.cityName || user?.community?.cityName : undefined;
    return { value, name: cityName || t(`home.feeds_for_admins.${value}`) };
  });
