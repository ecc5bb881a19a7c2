import type { StoryRecord } from '@/core/records/story';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { apiCommand, type CommandParams } from '../requests/apiCommand';
import type { AppThunk } from '../thunk';

// The stories at home, which administrators write. A failure changes nothing; an alert tells of it, and null the caller.

type StoryId = { storyId: string };
type Fields = Omit<StoryRecord, 'id'>;

async function orAlert<Answer>(title: string, send: () => Promise<Answer>): Promise<Answer | null> {
  try {
    return await send();
  } catch {
    dialogs.alert(title);
    return null;
  }
}

export const createStory =
  ({ data }: { data: CommandParams<'stories.create'> }): AppThunk<Promise<unknown>> =>
  dispatch =>
    orAlert(i18n.t('stories.failed.create'), async () => {
      const answer = await dispatch(apiCommand('stories.create', data));
      const story = answer.data.data;
      dispatch({ type: 'CREATE_STORY', payload: { id: story.id, data: story } });
      return answer;
    });

/** A story that moves to another community than the member's leaves the ones on show. */
export const editStory =
  ({
    storyId,
    data,
    ownUserCommunityId,
  }: StoryId & { data: Fields; ownUserCommunityId?: string }): AppThunk<Promise<unknown>> =>
  dispatch =>
    orAlert(i18n.t('stories.failed.edit', { storyId }), async () => {
      const answer = await dispatch(apiCommand('stories.edit', { ...data, storyId }));
      const { communityId, nationalityGroupId } = data;
      const hasLeft = Boolean(communityId) && communityId !== ownUserCommunityId;
      dispatch(
        hasLeft
          ? { type: 'DELETE_STORY', payload: { id: storyId } }
          : {
              type: 'EDIT_STORY',
              payload: { id: storyId, data: { ...answer.data.data, communityId, nationalityGroupId } },
            },
      );
      return answer;
    });

export const deactivateStory =
  ({ storyId }: StoryId): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    orAlert(i18n.t('stories.failed.deactivate', { storyId }), async () => {
      // The server takes a story without one for one that navigates.
      const actionType = getState().stories.data?.find(({ id }) => id === storyId)?.actionType;
      const answer = await dispatch(apiCommand('stories.edit', { storyId, actionType, active: false }));
      dispatch({ type: 'DEACTIVATE_STORY', payload: { id: storyId } });
      return answer;
    });

export const deleteStory =
  ({ storyId }: StoryId): AppThunk<Promise<unknown>> =>
  dispatch =>
    orAlert(i18n.t('stories.failed.delete', { storyId }), async () => {
      const answer = await dispatch(apiCommand('stories.delete', { storyId }));
      dispatch({ type: 'DELETE_STORY', payload: { id: storyId } });
      return answer;
    });
