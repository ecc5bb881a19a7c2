import { shuffleStoriesWithSameRank } from './shuffleStories';
import { getStoryEditorParams } from './storyEditor';

type Source = Parameters<typeof getStoryEditorParams>[0];

const picture = { url: 'a.jpg' };
const guide = { id: 'g', payload: { title: 'Registering', text: 'At seven', mediaGallery: [picture] } };

test.each<[string, Omit<Source, 'id'>, object]>([
  ['a page', { name: 'Café', about: 'Coffee', media: picture }, { title: 'Café', text: 'Coffee' }],
  ['a post', guide, { title: 'Registering', text: 'At seven' }],
  [
    'a share of a post',
    { payload: { title: '', mediaGallery: [] }, sharedEntity: { entity: { post: guide } } },
    { title: 'Registering', text: 'At seven' },
  ],
  [
    'a share of a page',
    { sharedEntity: { entity: { page: { name: 'Café', media: picture } } } },
    { title: 'Café', text: undefined },
  ],
  ['a post with its picture in the payload', { name: 'x', media: {}, payload: { media: picture } }, { title: 'x' }],
  ['a member', { name: 'Ann', media: { url: 'small.jpg', profile: 'a.jpg' } }, { title: 'Ann' }],
  ['a link', { title: 'News', link: { info: { image: 'a.jpg' } } }, { title: 'News' }],
])('a new story takes over what %s tells', (_, source, payload) => {
  const story = getStoryEditorParams({ ...source, id: 'e', storyEntityType: 'post', isCreation: true });
  expect(story).toMatchObject({
    mode: 0,
    type: 'post',
    postData: { isStory: true, id: 'e', contextCountryCode: [], storyEntityType: 'post', payload },
  });
  expect(story.postData.payload.mediaGallery).toEqual([expect.objectContaining(picture)]);
});

test.each([
  ['navigate', 'PageView', 'Page'],
  ['navigate', 'Pages', 'Experts'],
  ['navigate', 'Search', 'Search'],
  ['create', 'CreateGroupModal', 'group'],
])('a story that is edited keeps its kind, rank and language: %s %s', (actionType, screenName, storyEntityType) => {
  const story = { id: 's', actionType, screenName, rank: 0, translatedLanguage: 'he', preText: 'New', text: 'Meet us' };
  expect(getStoryEditorParams(story)).toMatchObject({
    mode: 1,
    postData: { storyEntityType, translatedLanguage: 'he', payload: { title: 'New', text: 'Meet us', rank: 0 } },
  });
});

test('stories of one rank take turns, below those of a higher one', () => {
  const stories = [
    { id: 'none' },
    { id: 'a', rank: 5 },
    { id: 'zero', rank: 0 },
    { id: 'b', rank: 5 },
    { id: 'c', rank: 3 },
  ];
  const orders = Array.from({ length: 60 }, () => shuffleStoriesWithSameRank(stories).map(({ id }) => id));
  for (const [first, second, third] of orders) {
    expect([first, second].sort()).toEqual(['a', 'b']);
    expect(third).toBe('c');
  }
  expect(new Set(orders.map(String)).size).toBe(4);
});
