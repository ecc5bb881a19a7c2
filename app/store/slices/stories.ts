/*
 * Keeps the list of stories in step with what is created, edited, deactivated or deleted. Creating
 * and editing share `show`, so either of them may add a story, change it or take it away.
 */
import type { StoryRecord } from '@/core/records/story';

import { createReducer } from '../createReducer';
import { removeFirst } from './copies/listEdits';
import type { InfiniteScrollSlot } from '../slots/types';

/** The stories at home, whole: no other list holds them. */
export type StoriesState = InfiniteScrollSlot<StoryRecord>;

const remove = (stories: StoriesState, { id }: { id: string }) => removeFirst(stories, id);

function show(stories: StoriesState, { id, data }: { id: string; data: Partial<StoryRecord> }) {
  // Only an explicit false removes the story; data without `active` is an ordinary change.
  if (data.active === false) {
    removeFirst(stories, id);
    return;
  }
  // An unknown id goes to the front, even on an edit, and begins the list if there is none.
  const shown = stories.data?.find(story => story.id === id);
  if (shown) Object.assign(shown, data);
  else stories.data = [{ ...data, id }, ...(stories.data ?? [])];
}

export const storiesReducer = createReducer<StoriesState>(
  {},
  { CREATE_STORY: show, EDIT_STORY: show, DELETE_STORY: remove, DEACTIVATE_STORY: remove },
);
