import { render, screen, userEvent } from '@testing-library/react-native';

import type { PostRecord } from '@/core/records/post';
import { navigationService } from '@/shell/navigation/navigationService';

import { PostFooter } from './PostFooter';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const openPost = jest.spyOn(navigationService, 'navigateToPost').mockReturnValue(undefined);
let currentRoute = 'Home';
Object.assign(navigationService, { getCurrentRouteName: () => currentRoute });
beforeEach(() => jest.clearAllMocks());

function show(post: Partial<PostRecord>, userType: 0 | 1 = 0) {
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me', userType } } });
  render(<PostFooter post={{ id: 'p', payload: { postType: 'statusUpdate' }, ...post }} />, withStore(store));
}

const press = (name: string) => userEvent.press(screen.getByTestId(name));

test.each<[string, Partial<PostRecord>, string, string | null]>([
  ['few views', { views: 4 }, 'viewsCounter', null],
  ['some views', { views: 1500 }, 'viewsCounter', '1,500'],
  ['views in a group', { views: 1500, context: { type: 'group' } }, 'viewsCounter', null],
  ['no comments', { comments: 0 }, 'commentsCounter', null],
  [
    'comments on what the post tells of',
    { comments: 0, payload: { postType: 'passive', templateData: { entity: { comments: 3 } } } },
    'commentsCounter',
    '3',
  ],
  [
    'comments on a list item, which has their ids',
    { payload: { postType: 'passive', templateData: { entity: { comments: ['a', 'b'] } } } },
    'commentsCounter',
    '2',
  ],
  ['no thanks', {}, 'reactionCounter', 'Be the first one to thank'],
  ['a score without a place', { score: 12, context: { type: 'group', name: 'Parents' } }, 'postScore', '(12)'],
  ['a score in a region', { score: 1500, context: { type: 'region', name: 'North' } }, 'postScore', 'North · (1,500)'],
  ['a region without a score', { score: 0, context: { type: 'region', name: 'North' } }, 'postScore', null],
])('tells an administrator of %s', (_what, post, counter, expected) => {
  show(post, 1);
  const shown = screen.queryByTestId(counter);
  if (expected === null) expect(shown).toBeNull();
  else expect(shown).toHaveTextContent(expected, { exact: false });
});

it('keeps the score from members', () => {
  show({ score: 12 });
  expect(screen.queryByTestId('postScore')).toBeNull();
});

const review = { payload: { postType: 'recommendation', templateData: { reviewId: 'r' } } };
const newItem = {
  payload: { postType: 'passive', pageId: 'page', templateData: { entityType: 'listitem', entityId: 'i' } },
};

test.each([
  ['a post', {}, { entityId: 'p', postType: 'statusUpdate' }],
  ['a recommendation', review, { entityId: 'r', postType: 'recommendation' }],
])('lets the member comment on %s', async (_what, post, params) => {
  show(post);
  await press('commentButton');
  expect(openPost).toHaveBeenCalledWith({ ...params, showKeyboard: true });
});

it('lets the member comment on a new item of a list at the page of that', async () => {
  show(newItem);
  await press('commentButton');
  expect(navigate).toHaveBeenCalledWith('PageView', { entityId: 'page', isScrollToReview: true, showKeyboard: true });
});

it('leads to the first comment, but not on the page where it is, and to those who have thanked', async () => {
  show({ comments: 2, likes: 3 });
  await press('commentsCounter');
  expect(openPost.mock.lastCall?.[0]).toMatchObject({ showKeyboard: false, shouldScrollToFirstComment: true });
  currentRoute = 'Post';
  await press('commentsCounter');
  expect(openPost).toHaveBeenCalledTimes(1);

  await press('reactionCounter');
  expect(navigate).toHaveBeenCalledWith(
    'EntitiesList',
    expect.objectContaining({ reducerStatePath: 'postPage.p/thankedBy', title: 'Thankers' }),
  );
});
