import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { ItemEntry } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { EntityCompactView } from '../compact/EntityCompactView';
import type { CompactEntity, HoodContext } from '../compact/types';

type Props = ListItemProps<ItemEntry> & {
  /** The neighbourhood whose list this is. */
  hoodContext?: HoodContext;
};

type Item = Partial<ItemEntry<CompactEntity & { payload?: { page?: PageRecord | null } | null }>>;

/** One thing of a theme's list. What is written about a page stands for that page; a deal there is a thing of its own. */
export function ThemeEntityItem({ data, index, hoodContext }: Props) {
  const item = useDenormalizedData<Item>(data);
  const { entity, entityType = '' } = item;
  if (!entity) return null;

  const common = { index, hoodContext, isThemePage: true, originType: originTypes.THEME_VIEW };
  const postType = entityType === entityTypes.POST ? entity.payload?.postType : undefined;
  const page = entity.payload?.page;
  if (page && postType !== postTypes.DEAL) {
    const saves = { saves: entity.savers, totalSaves: entity.saves, saved: entity.saved };
    return <EntityCompactView {...common} data={{ ...page, ...saves }} entityType={entityTypes.PAGE} context={item} />;
  }
  return <EntityCompactView {...common} data={entity} entityType={entityType} postType={postType} />;
}
