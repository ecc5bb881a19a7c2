import { dialogs } from '@/platform/dialogs/dialogs';

import { createStory, deactivateStory, deleteStory, editStory } from './storyActions';
import { makeAnsweringStore } from '../../../test/answeringStore';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const loaded = {
  stories: {
    data: [
      { id: 'a', text: 'Meet us', actionType: 'navigate' },
      { id: 'b', text: 'Write', actionType: 'create' },
    ],
  },
};
const open = (answers: Record<string, object> = {}) => {
  const { store, requests } = makeAnsweringStore(loaded, answers);
  return { store, requests, texts: () => store.getState().stories.data?.map(({ text }) => text) };
};

test('a story shows at once when the server has it', async () => {
  const { store, texts } = open({ 'stories.create': { data: { id: 'c', text: 'New' } } });
  await store.dispatch(createStory({ data: { text: 'New' } }));
  expect(texts()).toEqual(['New', 'Meet us', 'Write']);
});

test.each([
  ['stays in the own community', 'own', ['Changed', 'Write']],
  ['is for the whole nationality group', null, ['Changed', 'Write']],
  ['moves to another community', 'other', ['Write']],
])('an edited story that %s', async (_, communityId, expected) => {
  const { store, texts } = open({ 'stories.edit': { data: { id: 'a', text: 'Changed' } } });
  await store.dispatch(editStory({ storyId: 'a', data: { communityId }, ownUserCommunityId: 'own' }));
  expect(texts()).toEqual(expected);
});

test('a story that is taken off keeps its kind on the server', async () => {
  const { store, requests, texts } = open({ 'stories.edit': { data: {} } });
  await store.dispatch(deactivateStory({ storyId: 'b' }));
  expect(requests).toEqual([['stories.edit', { storyId: 'b', actionType: 'create', active: false }]]);
  expect(texts()).toEqual(['Meet us']);
});

test.each([
  ['Create story failed', createStory({ data: {} })],
  ['Edit story a failed', editStory({ storyId: 'a', data: {} })],
  ['Deactivate story a failed', deactivateStory({ storyId: 'a' })],
  ['Delete story a failed', deleteStory({ storyId: 'a' })],
])('a refusal changes nothing, and is told: %s', async (title, action) => {
  const { store, texts } = open();
  expect(await store.dispatch(action)).toBeNull();
  expect(texts()).toEqual(['Meet us', 'Write']);
  expect(alert.mock.calls).toEqual([[title]]);
});
