import type { PageRecord } from '@/core/records/community';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import type { RouteParams } from '@/shell/navigation/routeParams';
import { getStore } from '@/store/publishedStore';

/** What else the editor can be told: the types to choose from, what to do once the post is there, and so on. */
type Options = RouteParams['PostEditor'];

type Actor = { id?: string; name?: string; media?: { thumbnail?: string | null } | null };

/** Whom statistics name as the author. */
const describeActor = (actorType: string, { id, name, media }: Actor = {}) => ({
  actorId: id,
  actorType,
  actorName: name,
  actorThumbnail: media?.thumbnail,
});

type Place = { entityType: string; id: string; name?: string };

/** Opens the editor for a post that belongs to a group or event, and stays there. */
export function writePostIn({ entityType, id, name }: Place, options?: Options) {
  const { user } = getStore().getState().auth;
  navigationService.navigate(screenNames.PostEditor, {
    mode: editModes.CREATE,
    contextId: id,
    contextType: entityType,
    contextName: name,
    ...describeActor(entityTypes.USER, user ?? undefined),
    ...options,
  });
}

/** Opens the editor for a post that a page publishes. */
export function writePostAs(page: PageRecord, options?: Options) {
  navigationService.navigate(screenNames.PostEditor, {
    mode: editModes.CREATE,
    publishAs: { ...page, entityType: entityTypes.PAGE },
    contextCountryCode: page.contextCountryCode,
    ...describeActor(entityTypes.PAGE, page),
    ...options,
  });
}
