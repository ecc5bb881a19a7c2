import { get } from '@/core/collections';
import { feedEventTypes, postTypes } from '@/core/vocabulary/content';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';

import { ask, signIn } from './askForTests';
import type { Backend } from './server';
import { startForTests } from './startForTests';
import { idOf } from './world/ids';
import { memberId } from './world/members';

let backend: Backend;
beforeEach(async () => {
  backend = await startForTests();
  publishStore(makeStore());
  await signIn('maya@example.com');
});
afterEach(() => backend.close());

const readAll = async (query: string, params: object = {}) => {
  const { data } = await ask(query, { perPage: 60, ...params });
  return [data].flat().map(entry => ({
    id: get(entry, 'id'),
    eventType: get(entry, 'eventType'),
    postType: get(entry, 'payload.postType'),
    text: get(entry, 'payload.text'),
    pinned: get(entry, 'pinned'),
    injectedPinnedPost: get(entry, 'injectedPinnedPost'),
  }));
};

it('mixes everything that feeds know into the first pages of the home feed', async () => {
  const kinds: unknown[] = (await readAll('feed.news')).flatMap(({ eventType, postType }) => [eventType, postType]);
  const wanted = [
    ...Object.values(feedEventTypes),
    ...Object.values(suggestedItemTypes),
    postTypes.INTRODUCTION,
    postTypes.SHARE,
    postTypes.DEAL,
  ];
  expect(wanted.filter(kind => !kinds.includes(kind))).toEqual([]);
});

it('puts pinned posts on top only where they are pinned', async () => {
  const [group, pinned] = [idOf('group', 'drawing'), idOf('post', 'drawing-place')];
  const copies = (await readAll('feed.entity', { id: group })).filter(({ id }) => id === pinned);
  expect(copies.map(copy => [copy.pinned, copy.injectedPinnedPost])).toEqual([
    [true, true],
    [true, undefined],
  ]);
  const atHome = (await readAll('feed.news', { perPage: 200 })).filter(({ id }) => id === pinned);
  expect(atHome).toMatchObject([{ pinned: false }]);
});

it('publishes a post when its time comes', async () => {
  const isThere = async () => (await readAll('feed.news')).some(({ text }) => text === 'Later');
  const { data } = await ask('posts.create', { text: 'Later', scheduledDate: new Date(Date.now() + 60_000) });
  expect(await isThere()).toBe(false);
  const post = backend.world.posts.get(String(get(data, 'id')));
  if (post) post.scheduledDate = new Date().toISOString();
  expect(await isThere()).toBe(true);
});

it('shows a post without a title and with a video, and a story to the community it is for', async () => {
  await ask('posts.create', { title: null, text: 'A film', mediaGallery: [{ mediaUrl: 'https://a.example/a.mp4' }] });
  const { data: posts } = await ask('feed.news', { perPage: 60 });
  expect([posts].flat().find(post => get(post, 'payload.text') === 'A film')).toMatchObject({
    payload: { title: '', mediaGallery: [{ type: 'video' }] },
  });

  const communityId = backend.world.members.get(memberId('maya'))?.communityId;
  await signIn('dana@example.com');
  await ask('stories.create', { text: 'For Berlin', communityId, nationalityGroupId: null });
  await signIn('maya@example.com');
  const { data: stories } = await ask('stories.getStories');
  expect(stories).toContainEqual(expect.objectContaining({ text: 'For Berlin' }));
});

it('recommends to the community what a review says, as long as it says it', async () => {
  const shown = async () =>
    (await readAll('posts.getPosts', { postType: postTypes.RECOMMENDATION })).map(({ text }) => text);
  const review = { pageId: idOf('page', 'books'), rating: 4, text: 'Ask for the cellar.', mediaGallery: [] };
  const { data } = await ask('reviews.create', { data: review });
  expect(await shown()).toContain('Ask for the cellar.');
  const reviewId = get(data, 'id');
  await ask('reviews.edit', { reviewId, data: { ...review, text: 'Ask for the attic.' } });
  expect(await shown()).toEqual(expect.arrayContaining(['Ask for the attic.']));
  await ask('reviews.delete', { reviewId });
  expect(await shown()).not.toContain('Ask for the attic.');
});

it('shows each community its own feed, in its own language', async () => {
  await signIn('efrat@example.com');
  const [welcome, newest] = await readAll('feed.news');
  expect([welcome?.text, newest?.text].join()).toMatch(/ברוכים הבאים.*מטרייה/);
});

it('keeps what a post tells of when its words change', async () => {
  const added = [...backend.world.posts.values()].find(
    ({ postSubType, author }) => postSubType === 'itemCreated' && author.entityId === memberId('maya'),
  );
  const postId = added?.id;
  const readTemplate = async () => get((await ask('posts.getPost', { postId })).data, 'post.payload.templateData');
  const templateData: unknown = await readTemplate();
  expect(templateData).toMatchObject({ entity: { name: expect.any(String) } });
  await ask('posts.edit', { postId, text: 'Go early', templateData });
  expect(await readTemplate()).toEqual(templateData);
});
