import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import { EntityListsView } from '@/components/shared/entity/lists/EntityListsView';
import type { TopList } from '@/components/shared/entity/lists/TopSection';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { carouselSizes, type CarouselSize } from '@/feed/suggestedItems/carouselSizes';
import { OwnCard } from '@/feed/suggestedItems/OwnCard';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

const { GROUP, PAGE } = entityTypes;

type Source<Element> = Omit<TopList<Element>, 'EntityComponent'>;

type Props<TopElement, BottomElement> = {
  entityType: typeof GROUP | typeof PAGE;
  /** What the member runs, or is recommended, and what the member belongs to or follows. */
  top: Source<TopElement> & { title: string };
  bottom: Source<BottomElement> & { title: string };
  userProfileId: string;
  originType?: string;
};

const cardOf = (entityType: string, size: CarouselSize) =>
  function TopCard(row: ListItemProps<unknown>) {
    return <OwnCard {...row} entityType={entityType} size={size} />;
  };

/** What is the viewer's own needs no buttons. */
const topCards = {
  [GROUP]: { own: cardOf(GROUP, carouselSizes.SMALL_ACTIONLESS), others: cardOf(GROUP, carouselSizes.SMALL) },
  [PAGE]: { own: cardOf(PAGE, carouselSizes.SMALL_ACTIONLESS), others: cardOf(PAGE, carouselSizes.SMALL) },
};

/** The groups or pages of a member, those that the member runs above the others. */
export function ProfileEntitiesLists<TopElement, BottomElement>({
  entityType,
  top: { title: topTitle, ...top },
  bottom: { title: bottomTitle, ...bottom },
  userProfileId,
  originType,
}: Props<TopElement, BottomElement>) {
  const { t } = useTexts();
  const isViewingOwnLists = useAppSelector(selectMemberId) === userProfileId;
  return (
    <EntityListsView
      componentColor={vardumColors.golden}
      topSectionSubHeaderProps={{ leftText: topTitle }}
      topSectionListProps={{
        ...top,
        renewsOnReturn: true,
        EntityComponent: topCards[entityType][isViewingOwnLists ? 'own' : 'others'],
      }}
      bottomSectionSubHeaderProps={{ leftText: bottomTitle }}
      bottomSectionListProps={{
        ...bottom,
        renewsOnReturn: true,
        ListItemComponent: EntityCompactView,
        listItemProps: { entityType, originType },
        listEmptyState: <GenericListEmptyState type={entityType} headerText={t(`empty_states.${entityType}.header`)} />,
        listLoadingComponent: <EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.COMPACT} />,
      }}
    />
  );
}
