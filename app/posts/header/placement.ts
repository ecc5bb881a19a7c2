import type { NeighborhoodRecord } from '@/core/records/member';
import type { PostContext, PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

export type Placement = {
  /** A group or an event. */
  context?: PostContext;
  /** The member's own. */
  neighborhood?: Partial<NeighborhoodRecord>;
};

type Viewed = {
  /** The kind of entity whose screen shows the post. */
  screenContextType?: string;
  neighborhood?: Partial<NeighborhoodRecord>;
};

const { GROUP, EVENT, NEIGHBORHOOD } = entityTypes;

/** Where a post belongs, as far as that needs telling: on a group's own screen nobody has to hear that it is there. */
export function getPlacement(
  { context, inHood }: Pick<PostRecord, 'context' | 'inHood'>,
  { screenContextType, neighborhood }: Viewed,
): Placement {
  if (!context?.type || context.type === screenContextType) return {};
  if (context.type === GROUP || context.type === EVENT) return { context };
  const isInOwn = neighborhood?.id && inHood?.some(({ neighborhoodId }) => neighborhoodId === neighborhood.id);
  return context.type === NEIGHBORHOOD && isInOwn ? { neighborhood } : {};
}

export const openContext = ({ id: entityId, type = '', payload }: PostContext) =>
  navigationService.navigateToEntity({ entityType: type, params: { entityId, groupType: payload?.groupType } });

export const openNeighborhood = (neighborhood: Partial<NeighborhoodRecord>) =>
  navigationService.navigate(screenNames.MyNeighborhoodView, { neighborhood });

export const openShared = ({ sharedEntity }: PostRecord) =>
  navigationService.navigateToEntity({
    entityType: sharedEntity?.entityType ?? '',
    params: { entityId: sharedEntity?.entityId },
  });
