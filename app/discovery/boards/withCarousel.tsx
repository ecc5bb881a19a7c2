import type { ExtraRow } from '@/components/lists/InfiniteScroll/types';
import type { ItemEntry } from '@/core/records/common';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';
import { SuggestedItemsRender } from '@/feed/suggestedItems/SuggestedItemsRender';

const POSTS_BEFORE = 3;

/** The posts of a board with the chosen ones among them. */
export const withCarousel =
  (type: string, items: readonly ItemEntry[]) =>
  <Post,>(posts: readonly Post[]): readonly (Post | ExtraRow)[] => [
    ...posts.slice(0, POSTS_BEFORE),
    {
      nonListItem: true,
      id: 'carousel',
      component: (
        <SuggestedItemsRender
          isLoaded
          type={suggestedItemTypes.SUGGESTED_MIXED}
          items={items}
          color={uiColorDefinitions[type]}
        />
      ),
    },
    ...posts.slice(POSTS_BEFORE),
  ];
