import type { MemberRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';

/** Whoever stands behind an entity: a member or a page. */
export type Actor = Pick<MemberRecord, 'friendshipStatus' | 'privacyPermissions'> & {
  id?: string;
  name?: string;
  /** The kind of entity; some answers name it otherwise. */
  type?: string;
  entityType?: string;
  themeColor?: string;
  media?: { thumbnail?: string } | null;
};

export const kindOf = ({ type, entityType }: Pick<Actor, 'type' | 'entityType'>) => type ?? entityType;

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
