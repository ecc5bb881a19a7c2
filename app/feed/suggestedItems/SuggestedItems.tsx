import { useEffect, useEffectEvent } from 'react';

import type { ItemEntry } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';
import { lookupTable } from '@/core/vocabulary/tables';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { getSlot, slotPath } from '@/store/slots/paths';

import { findSeeAll } from './seeAll';
import { SuggestedItemsRender } from './SuggestedItemsRender';

type Props = {
  id: string;
  /** A suggested-items type. */
  type: string;
  postType?: string;
  postSubType?: string;
  /** One tag. */
  tags?: string;
  activationId?: string;
  theme?: string;
  onlyFeatured?: boolean;
  /** All of them when absent. */
  numOfItemsToShow?: number;
  /** In the language of the community. */
  title?: string;
  originType?: string;
};

const { SUGGESTED_PAGES, SUGGESTED_POSTS, SUGGESTED_GROUPS, SUGGESTED_EVENTS, SUGGESTED_LISTS, SUGGESTED_THEMES } =
  suggestedItemTypes;

/** Mixed carousels have their entities' kinds from the items. */
const entityTypesByCarousel = lookupTable<string, string>({
  [SUGGESTED_PAGES]: entityTypes.PAGE,
  [SUGGESTED_POSTS]: entityTypes.POST,
  [SUGGESTED_GROUPS]: entityTypes.GROUP,
  [SUGGESTED_EVENTS]: entityTypes.EVENT,
  [SUGGESTED_LISTS]: entityTypes.LIST,
});

function translateHeader({ type, postType, tags, title }: Props, { t }: Texts) {
  if (!entityTypesByCarousel[type]) return title;
  const name = type === SUGGESTED_POSTS ? ['posts', postType, tags].filter(Boolean).join('_') : type;
  return t(`feed.suggested_items.${name}_header`, { defaultValue: t('feed.suggested_items.generic_header') });
}

const describeQuery = ({ id, type, theme, onlyFeatured, tags, numOfItemsToShow = 10 }: Props, communityId?: string) =>
  type === SUGGESTED_THEMES
    ? ({ domain: 'themes', key: 'getItemsByThemes', params: { themes: theme, featured: onlyFeatured, tags } } as const)
    : ({ domain: 'carousels', key: 'getEntities', params: { id, perPage: numOfItemsToShow, communityId } } as const);

/** A carousel that the server suggests in a feed, and fills. */
export function SuggestedItems(props: Props) {
  const { id, type, postType, tags, numOfItemsToShow, title, originType } = props;
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const reducerStatePath = slotPath('suggestedItems', 'mixed', id);
  const slot = useAppSelector(state => getSlot(state, reducerStatePath));
  const communityId = useAppSelector(({ general }) => general.selectedCommunity?.id);
  const isInCommunityLanguage = useAppSelector(
    ({ auth: { user } }) => user?.settings?.language === user?.community?.defaultLanguage,
  );

  const load = useEffectEvent(() => {
    const query = describeQuery(props, communityId);
    // The slot says that it has failed.
    dispatch(apiQuery({ query, normalizedSchema: 'MIXED_TYPE_ENTITIES', reducerStatePath })).catch(() => {});
  });
  useEffect(() => load(), [tags]);

  // The feed goes on without it.
  if (slot?.err && !slot.loading && !slot.loaded) return null;
  const items: ItemEntry[] | null | undefined = slot?.data;
  return (
    <SuggestedItemsRender
      carouselId={id}
      type={type}
      header={isInCommunityLanguage ? title : translateHeader(props, texts)}
      color={(type === SUGGESTED_POSTS && uiColorDefinitions[postType ?? '']) || vardumColors.greenBlue}
      navigateToAll={findSeeAll(props)}
      entityType={entityTypesByCarousel[type]}
      postType={postType}
      tags={tags}
      items={items?.slice(0, numOfItemsToShow)}
      isLoaded={slot?.loaded ?? false}
      originType={originType}
    />
  );
}
