import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { ThemeEntityItem } from '@/components/shared/entity/saved/ThemeEntityItem';
import type { ItemEntry } from '@/core/records/common';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { FeedItem } from '@/feed/FeedItem';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import { slotPath, themeItemsPath, type SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import type { Hood } from './HoodCover';

/** All that there is, or what the member has saved of it. */
type Tab = 'explore' | 'saved';

type Option = { type: string; subType?: string; isOnlyExplored?: true };

const feed: Option = { type: 'feed' };
const everything: Option[] = [
  { type: entityTypes.LIST },
  { type: entityTypes.POST, subType: postTypes.REAL_ESTATE, isOnlyExplored: true },
  { type: entityTypes.POST, subType: postTypes.GIVE_TAKE, isOnlyExplored: true },
  { type: entityTypes.PAGE },
  { type: entityTypes.EVENT },
];

/** What a neighbourhood can be looked at for; the feed comes first. */
export const getOptions = (tab: Tab): [Option, ...Option[]] => [
  feed,
  ...everything.filter(({ isOnlyExplored }) => tab === 'explore' || !isOnlyExplored),
];

type Wanted = { option: Option; hoodId: string; userId: string; tab: Tab };

type HoodList = {
  reducerStatePath: SlotPath<InfiniteScrollSlot<string | ItemEntry>>;
  apiQuery: QueryDescriptor;
  normalizedSchema: 'FEED' | 'MIXED_TYPE_ENTITIES';
  renewsOnReturn?: boolean;
};

/** Where the paged list keeps an option's things, and what it asks for. */
export function getHoodList({ option: { type, subType }, hoodId, userId, tab }: Wanted): HoodList {
  if (type === feed.type) {
    return {
      reducerStatePath: slotPath('neighborhoodFeed', hoodId),
      apiQuery: { domain: 'feed', key: 'neighborhood', params: { neighborhoodId: hoodId } },
      normalizedSchema: 'FEED',
    };
  }
  const isSaved = tab === 'saved';
  return {
    reducerStatePath: themeItemsPath(isSaved ? 'savedThemeItems' : 'allThemeItems', userId, hoodId, type),
    apiQuery: {
      domain: 'neighborhoods',
      key: 'getNeighborhoodEntities',
      params: {
        neighborhoodId: hoodId,
        entityType: type,
        entitySubType: subType,
        savedByUserId: isSaved ? userId : undefined,
      },
    },
    normalizedSchema: 'MIXED_TYPE_ENTITIES',
    renewsOnReturn: isSaved,
  };
}

type ItemProps = ListItemProps<string | ItemEntry> & { hood: Hood };

/** The feed's entries are ids. */
export const HoodItem = ({ data, index, hood }: ItemProps) =>
  typeof data === 'string' ? (
    <FeedItem
      data={data}
      index={index}
      feedPath={slotPath('neighborhoodFeed', hood.id ?? '')}
      originType={originTypes.NEIGHBORHOOD_FEED}
      screenContextType={entityTypes.NEIGHBORHOOD}
      screenContextId={hood.id}
    />
  ) : (
    <ThemeEntityItem data={data} index={index} hoodContext={hood} />
  );
