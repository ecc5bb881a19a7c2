import { postTypes } from './content';
import { downloadLinks, entityTypeBySlug } from './links';
import { screenNames, screenNamesTabByEntityType } from './routes';
import { storyActions, resolveScreenTarget } from './screenTargets';

const { NAVIGATE, CREATE } = storyActions;

test('each screen has a route of its own', () => {
  const routes = Object.values(screenNames);
  expect(new Set(routes).size).toBe(routes.length);
});

test('each slug without an id has a lobby to open', () => {
  expect(Object.values(entityTypeBySlug).filter(type => !type || !screenNamesTabByEntityType[type])).toEqual([]);
});

test('a table that is asked with texts from outside knows its own keys only', () => {
  expect(entityTypeBySlug['constructor']).toBeUndefined();
});

test('no invitation link is part of another, since a referring link is searched for them', () => {
  const links = Object.values(downloadLinks);
  expect(links.filter(link => links.some(other => other !== link && other.includes(link)))).toEqual([]);
});

test.each([
  [NAVIGATE, 'Page', { entityId: '1' }, 'PageView', { entityId: '1' }],
  [NAVIGATE, 'experts', { tag: 'tax' }, 'Pages', { type: 'expert', tag: 'tax' }],
  [NAVIGATE, 'Guide', {}, 'PostListsView', { postType: 'guide' }],
  [NAVIGATE, 'MyThemeView', {}, 'MyThemeView', {}],
  [NAVIGATE, 'PostsLobby', { postType: postTypes.JOB }, 'CityResults', { postType: 'job' }],
  [NAVIGATE, 'PostsLobby', { postType: postTypes.GUIDE }, 'PostListsView', { postType: 'guide' }],
  [NAVIGATE, 'PostsLobby', {}, 'PostsLobby', {}],
  [NAVIGATE, 'CustomLink', { url: 'https://a.example' }, 'WebView', { url: 'https://a.example' }],
  [CREATE, 'Group', {}, 'CreateGroupModal', {}],
  [CREATE, 'Page', { type: 'expert' }, 'CreatePageModal', { type: 'expert' }],
  [CREATE, 'Review', {}, undefined, {}],
])('a story to %s "%s" with %j opens %s', (action, target, screenParams, screenName, params) => {
  expect(resolveScreenTarget({ action, screenName: target, screenParams })).toEqual({
    screenName,
    screenParams: params,
  });
});
