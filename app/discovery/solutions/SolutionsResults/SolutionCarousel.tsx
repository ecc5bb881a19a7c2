import { StyleSheet, View } from 'react-native';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { NextPageSpinner } from '@/components/lists/InfiniteScroll/waiting';
import type { ItemEntry } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import type { SolutionRecord } from '@/core/records/schemes';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { suggestedSolutionsTypes } from '@/core/vocabulary/solutions';
import { getSolutionDataForAnalytics } from '@/feed/solutions/openSolution';
import { CarouselItem } from '@/feed/suggestedItems';
import { SuggestedItemsHeader } from '@/feed/suggestedItems/SuggestedItemsHeader';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import type { CarouselKind } from './carouselKinds';

type Props = {
  kind: CarouselKind;
  /** Under which the carousels of the solution are kept. */
  id: string;
  solution: SolutionRecord & { tagName: string };
};

/** Everything of one kind that is recommended for a solution. Where there is nothing, it leaves no trace. */
export function SolutionCarousel({ kind, id, solution }: Props) {
  const { t } = useTexts();
  const { type, header, entityType, describe } = kind;
  const hasItems = useAppSelector(({ solutions }) => Boolean(solutions.carousels[id]?.[type]?.data?.length));
  if (!hasItems) return null;

  const path = slotPath('solutions', 'carousels', id, type);
  return (
    <View style={styles.block} testID={`solutionCarousel_${type}`}>
      <SuggestedItemsHeader header={t(`solutions.results.carousels.${header}`)} />
      <InfiniteScroll
        horizontal
        disableInitialFetch
        reducerStatePath={path}
        apiQuery={describe(solution.tagName)}
        normalizedSchema="MIXED_TYPE_ENTITIES"
        ListItemComponent={Card}
        listItemProps={{ id, type, entityType, analyticsData: getSolutionDataForAnalytics(solution) }}
        ListFooterComponent={<NextPageSpinner reducerStatePath={path} />}
        contentContainerStyle={styles.line}
      />
    </View>
  );
}

type CardProps = ListItemProps<ItemEntry> & {
  id: string;
  type: string;
  entityType: string;
  analyticsData: Record<string, unknown>;
};

function Card({ data, index, id, type, entityType, analyticsData }: CardProps) {
  return (
    <ItemErrorBoundary boundaryName="CarouselItem">
      <CarouselItem
        item={data}
        itemNumber={index}
        entityType={entityType}
        size="medium"
        shouldRenderActions={false}
        shouldRenderBreadcrumbs={false}
        carouselId={id}
        carouselType={type}
        originType={originTypes.SOLUTIONS_TAB}
        componentName={componentNamesForAnalytics.CAROUSEL}
        fireAnalyticsEvents
        extraAnalyticsData={analyticsData}
        firstSlideStyle={styles.first}
        renderComponent={type === suggestedSolutionsTypes.SUGGESTED_EXPERTS && <ExpertBadge page={data} />}
      />
    </ItemErrorBoundary>
  );
}

function ExpertBadge({ page }: { page: unknown }) {
  const { roles, tags } = useDenormalizedData<PageRecord>(page);
  if (!roles?.includes(pageRoleTypes.EXPERT)) return null;
  return (
    <InsiderBadge
      preventPress
      type={pageRoleTypes.EXPERT}
      tag={tags?.[0]}
      size={12}
      secondarySize={9}
      style={styles.badge}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  // Leaves room for the shadows.
  line: { gap: 15, paddingBottom: 15 },
  first: { marginLeft: 0 },
  badge: { position: 'absolute', top: 95 },
});
