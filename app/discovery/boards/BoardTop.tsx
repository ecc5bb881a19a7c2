import { EntityActionButton } from '@/components/shared/entity/lists/EntityActionButton';
import { EntityListsViewSubheader } from '@/components/shared/entity/lists/EntityListsViewSubheader';
import { alertTypes, postTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

import { BoardAlert } from './alerts/BoardAlert';
import type { BoardFilters, PostsRequest } from './boardParams';
import { getCreateAction } from './createPost';
import { ExclusiveDeals } from './ExclusiveDeals';

type Props = {
  type: string;
  filters: BoardFilters;
  onFilter: (filters: BoardFilters) => void;
  request: PostsRequest;
  /** How often the board has loaded anew. */
  round: number;
};

/** What stands between the filters of a board and its posts. */
export function BoardTop({ type, filters, onFilter, request, round }: Props) {
  const { t } = useTexts();
  return (
    <>
      {alertTypes.includes(type) && (
        <BoardAlert postType={type} initialFilters={filters} onPress={alert => onFilter(alert.filters)} />
      )}
      <EntityActionButton
        text={t(`city.boards_create_button.${type}`)}
        color={uiColorDefinitions[type]}
        onPress={getCreateAction(type, filters.tags ?? undefined)}
        testID="createPost"
      />
      {type === postTypes.DEAL && (
        <>
          <ExclusiveDeals key={round} request={request} />
          <FeaturedTitle />
        </>
      )}
    </>
  );
}

function FeaturedTitle() {
  const { t } = useTexts();
  const hasDeals = useAppSelector(({ deals }) => deals.totalCount !== 0);
  return hasDeals && <EntityListsViewSubheader leftText={t('deals.featured_title')} />;
}
