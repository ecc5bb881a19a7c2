import { Filter } from '@/components/shared/Filter';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { filterTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';

import type { PostToOption } from '../contract';

type Props = { applyFilter: (place: PostToOption) => void; closeFilter: () => void };

type CommunityProps = Props & { title?: string; themeColor?: string; okButtonDisabledColor?: string };

/** Lets the member choose one of the nationality group's communities. */
export function CommunityPostToPicker({
  applyFilter,
  closeFilter,
  themeColor = vardumColors.green,
  okButtonDisabledColor,
  title,
}: CommunityProps) {
  const { t } = useTexts();
  return (
    <Filter
      filterType={filterTypes.COMMUNITY}
      title={title}
      themeColor={themeColor}
      okButtonDisabledColor={okButtonDisabledColor}
      isOkButtonDisabled={({ community }) => !community?.id}
      isWithAnalytics={false}
      actionButtonText={t('filters.ok_button.select')}
      applyFilter={({ community }) =>
        applyFilter({ id: community?.id, name: community?.cityName, entityType: entityTypes.COMMUNITY })
      }
      clearFilter={closeFilter}
      closeFilter={closeFilter}
    />
  );
}

/** `optionIds`: the only regions to choose from; all of them when absent. */
export function RegionPostToPicker({ applyFilter, closeFilter, optionIds }: Props & { optionIds?: readonly string[] }) {
  const { t } = useTexts();
  return (
    <Filter
      filterType={filterTypes.REGION}
      regionOptionIds={optionIds}
      isOkButtonDisabled={({ region }) => !region?.id}
      isWithAnalytics={false}
      actionButtonText={t('filters.ok_button.select')}
      applyFilter={({ region }) => applyFilter({ id: region?.id, name: region?.name, entityType: entityTypes.REGION })}
      clearFilter={closeFilter}
      closeFilter={closeFilter}
    />
  );
}
