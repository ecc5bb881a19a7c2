import type { AuthorRecord } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';

/** Whoever stands behind an entity: a member or a page. */
export type Actor = Partial<AuthorRecord> & {
  /** Some answers name `type` so. */
  entityType?: string;
  /** The member who owns the page. */
  ownerId?: string;
};

export const kindOf = ({ type, entityType }: Pick<Actor, 'type' | 'entityType'>) => type ?? entityType;

/** The page that offers a deal stands where the author of other posts does. */
export const asActor = (page?: PageRecord): Actor | undefined => page && { ...page, type: entityTypes.PAGE };

/** The profile draws its header from what is known already. */
export const openProfile = ({ id, name, themeColor, media }: Actor) =>
  navigationService.navigateToProfile({ entityId: id, data: { name, thumbnail: media?.thumbnail, themeColor } });

/** Members and pages have a screen to open; others have none. */
export function openActor(actor: Actor) {
  const kind = kindOf(actor);
  if (kind === entityTypes.USER) openProfile(actor);
  if (kind === entityTypes.PAGE)
    navigationService.navigateToEntity({ entityType: kind, params: { entityId: actor.id } });
}
