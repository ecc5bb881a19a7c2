import { isEmpty } from '@/core/collections';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import type { PostEditorParams } from './editorParams';
import type { PostEditorForm } from '../contract';

type Finished = {
  postId: string;
  params: PostEditorParams;
  form: PostEditorForm;
  isEdited: boolean;
  leave: () => void;
};

/** Leads on from a post that was saved. */
export function finishPost({ postId, params, form: { postType, scheduledDate }, isEdited, leave }: Finished) {
  const open = () => {
    leave();
    navigationService.navigateToPost({ entityId: postId, postType });
  };
  if (postType === postTypes.DEAL) return isEdited || scheduledDate ? leave() : open();

  if (!scheduledDate) params.onCreated?.(postId);

  if (params.navigateToPostPage) return open();
  const isFromFeed = params.origin === 'Home' && params.activeHomeTab === 'myFeed';
  if (isEdited || isEmpty(params.sharedEntity) || isFromFeed) return leave();
  navigationService.navigate(screenNames.HomeTab, { subTab: 'myFeed' }, { noPush: true });
}
