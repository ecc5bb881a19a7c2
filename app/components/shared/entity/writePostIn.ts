import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interactions';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { getStore } from '@/store/publishedStore';

type Place = { id: string; name?: string };

type Options = {
  /** What the member may write there, the first shown first. */
  customPostTypesList?: string[];
  onCreated?: (postId: string) => void;
};

/** Opens the editor for a post by the signed-in member that belongs to a group or event, and stays there. */
export function writePostIn(entityType: string, { id, name }: Place, options: Options = {}) {
  const { user } = getStore().getState().auth;
  navigationService.navigate(screenNames.PostEditor, {
    mode: editModes.CREATE,
    contextId: id,
    contextType: entityType,
    contextName: name,
    actorId: user?.id,
    actorType: entityTypes.USER,
    actorName: user?.name,
    actorThumbnail: user?.media?.thumbnail,
    ...options,
  });
}
