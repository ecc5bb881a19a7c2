import { openTheme } from '@/components/shared/themes/openTheme';
import { getTopicName, MY_HOOD, themesEnums } from '@/components/shared/themes/themeLooks';
import images from '@/core/images';
import type { SavedThemeTotal } from '@/core/records/member';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

import { EntitiesCarousel } from './EntitiesCarousel';

/** Themes that are no topics of the community. */
const ownThemes = [
  { tags: [MY_HOOD], key: 'themes.myhood.neighbourhood', media: { source: images.profile.hood } },
  { tags: [themesEnums.OTHER], key: 'themes.other', media: { source: images.profile.other } },
];

/** The themes under which the member has saved things. */
export function SavedItemsCarousel({ totals }: { totals: readonly SavedThemeTotal[] }) {
  const texts = useTexts();
  const { t } = texts;
  const topics = useAppSelector(selectTopics) ?? [];
  const themes = totals.flatMap(({ tag }) => {
    const theme = [...topics, ...ownThemes].find(({ tags }) => tags?.some(each => each === tag));
    return theme
      ? [{ id: tag, name: 'key' in theme ? t(theme.key) : getTopicName(theme, texts), media: theme.media }]
      : [];
  });
  if (themes.length === 0) return null;
  return (
    <EntitiesCarousel
      title={t('profile.view.saved_items_title')}
      data={themes}
      onItemPress={({ entityId = '' }) =>
        openTheme({ theme: entityId, originType: originTypes.MY_PROFILE, isShowSaved: true })
      }
    />
  );
}
