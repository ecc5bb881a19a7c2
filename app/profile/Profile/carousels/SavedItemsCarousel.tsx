import images from '@/core/images';
import type { SavedThemeTotal } from '@/core/records/member';
import { originTypes } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

import { EntitiesCarousel } from './EntitiesCarousel';

const MY_HOOD = 'myhood';

/** Themes that are no topics of the community. */
const ownThemes = [
  { tags: [MY_HOOD], name: 'My Hood', media: { source: images.profile.hood } },
  { tags: ['other'], name: 'Other', media: { source: images.profile.other } },
];

const open = (theme?: string) =>
  theme === MY_HOOD
    ? navigationService.navigate(screenNames.MyNeighborhoodView, { isShowSaved: true })
    : navigationService.navigate(screenNames.MyThemeView, {
        theme,
        originType: originTypes.MY_PROFILE,
        isShowSaved: true,
      });

/** The themes under which the member has saved things. */
export function SavedItemsCarousel({ totals }: { totals: readonly SavedThemeTotal[] }) {
  const { t } = useTexts();
  const topics = useAppSelector(selectTopics) ?? [];
  const themes = totals.flatMap(({ tag }) => {
    const theme = [...topics, ...ownThemes].find(({ tags }) => tags?.includes(tag));
    return theme ? [{ id: tag, name: theme.name, media: theme.media }] : [];
  });
  if (themes.length === 0) return null;
  return (
    <EntitiesCarousel
      title={t('profile.view.saved_items_title')}
      data={themes}
      onItemPress={({ entityId }) => open(entityId)}
    />
  );
}
