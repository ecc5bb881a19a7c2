import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { UserRecord } from '@/core/records/member';
import { isSuperAdmin } from '@/core/roles';
import { i18n } from '@/i18n/i18n';
import { sheetOf } from '@/posts/menu/sheets';

type Choices = {
  /** The names of what is chosen. */
  selectedCommunity?: string;
  selectedCountry?: string;
  selectedNationalityGroup?: string;
  showCommunityFilter: () => void;
  showCountryFilter: () => void;
  showNationalityFilter: () => void;
  resetAll: () => void;
  user?: UserRecord | null;
};

const t = (key: string, names?: Record<string, string>) => i18n.t(`home.action_sheet.${key}`, names);

/** Whose home an administrator wants to see. */
export function homeFiltersActionSheetDefinition({
  selectedCommunity: community,
  selectedCountry: country,
  selectedNationalityGroup: nationality,
  showCommunityFilter,
  showCountryFilter,
  showNationalityFilter,
  resetAll,
  user,
}: Choices) {
  const maySeeAll = isSuperAdmin(user);
  return sheetOf(
    {
      id: 'community',
      text: community ? t('selected_community', { community }) : t('community'),
      shouldClose: true,
      action: showCommunityFilter,
    },
    isBoundlessEnabled(user?.nationalityGroup) && {
      id: 'country',
      text: country ? t('selected_country', { country }) : t('country'),
      shouldClose: true,
      action: showCountryFilter,
    },
    maySeeAll && {
      id: 'impersonate',
      text: nationality ? t('selected_nationality', { nationality }) : t('impersonate'),
      shouldClose: true,
      action: showNationalityFilter,
    },
    maySeeAll &&
      Boolean(community || country || nationality) && {
        id: 'reset',
        text: t('reset'),
        shouldClose: true,
        action: resetAll,
      },
  );
}
