import { useState } from 'react';

import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { ThemeEntityItem } from '@/components/shared/entity/saved/ThemeEntityItem';
import { camelCase } from '@/core/collections';
import type { GroupRecord } from '@/core/records/community';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { themeItemsPath } from '@/store/slots/paths';

import { FEATURED, OTHER, TopicHeader } from './TopicHeader';

type Props = {
  topic: GroupRecord;
  /** The part to open on. */
  initialSubTag?: string;
};

/** What there is on a topic, one part of it at a time. */
export function TopicPage({ topic, initialSubTag }: Props) {
  const { t } = useTexts();
  const memberId = useAppSelector(selectMemberId) ?? '';
  const [subTag, setSubTag] = useState(initialSubTag || FEATURED);
  const [theme = ''] = topic.tags ?? [];

  const isOwnTag = subTag !== FEATURED && subTag !== OTHER;
  const params = {
    themes: [theme],
    ...(subTag === FEATURED && { featured: true }),
    ...(isOwnTag && { tags: [subTag] }),
    ...(subTag === OTHER && { tagsToExclude: topic.subTags }),
  };
  return (
    <InfiniteScroll
      // Each part keeps what has been loaded of it.
      reducerStatePath={themeItemsPath('allThemeItems', memberId, theme, subTag)}
      apiQuery={{ domain: 'themes', key: 'getItemsByThemes', params }}
      normalizedSchema="MIXED_TYPE_ENTITIES"
      ListItemComponent={ThemeEntityItem}
      ListLoadingComponent={<EntitiesLoadingState type="compact" />}
      ListHeaderComponent={
        <TopicHeader topic={topic} initialSubTag={camelCase(initialSubTag)} onSubTagChange={setSubTag} />
      }
      ListEmptyComponent={
        <GenericListEmptyState
          type="theme"
          headerText={t('empty_states.myTheme.explore.header')}
          bodyText={t('empty_states.myTheme.explore.body')}
        />
      }
    />
  );
}
