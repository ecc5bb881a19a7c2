import { act, render, screen, userEvent } from '@testing-library/react-native';

import { postViewTracker } from '@/components/lists/postViewTracker';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { addPost } from '@/store/actions/postActions';
import { publishStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { PostPage } from './PostPage';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const countView = jest.spyOn(postViewTracker, 'handlePostViewEvent').mockReturnValue(undefined);
const tell = jest.spyOn(analytics.viewEvents, 'screenView');
jest.spyOn(ErrorsLogger, 'boundaryError').mockReturnValue(undefined);
// React tells of errors that boundaries have caught.
jest.spyOn(console, 'error').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const post = { id: 'p', payload: { postType: 'statusUpdate', text: 'Who is in?' } };
const comments = [{ id: 'c', text: 'Me!', actor: { id: 'ann', name: 'Ann' } }];

type Scene = { answer?: object; isInFeed?: boolean; isLoaded?: boolean; params?: object };

function open({ answer = { data: { post, comments } }, isInFeed, isLoaded, params }: Scene = {}) {
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', name: 'Me' } } },
    { 'posts.getPost': answer, 'pages.getOwned': { data: [] } },
  );
  publishStore(store);
  if (isInFeed) store.dispatch(addPost({ post }));
  if (isLoaded) store.dispatch({ type: 'GET_POST_SUCCESS', payload: { postId: 'p', post, comments } });
  const route = { key: 'k', name: 'Post', params: { entityId: 'p', ...params } };
  render(
    <ScreenErrorBoundary>
      <PostPage route={route} />
    </ScreenErrorBoundary>,
    withStore(store),
  );
  return { getAsked: () => requests.filter(([name]) => name === 'posts.getPost').length };
}

const settle = () => act(async () => {});

it('shows at once what a feed has shown, and the comments when they have come', async () => {
  open({ isInFeed: true });
  expect(screen.getByText('Who is in?')).toBeOnTheScreen();
  expect(screen.queryByText('Me!')).toBeNull();
  await settle();
  expect(screen.getByText('Me!')).toBeOnTheScreen();
  expect(countView.mock.calls).toEqual([[{ id: 'p' }]]);
  const told = { screenName: 'Post', extraData: { 'Post Type': 'statusUpdate' } };
  expect(tell.mock.calls).toEqual([[expect.objectContaining(told)]]);
});

it('asks nothing when who has opened it has loaded the post', async () => {
  const { getAsked } = open({ isLoaded: true, params: { preventFirstFetchPost: true } });
  await settle();
  expect(screen.getByText('Me!')).toBeOnTheScreen();
  expect(getAsked()).toBe(0);
  expect(countView).not.toHaveBeenCalled();
});

it('keeps what a feed has shown when it cannot be loaded, and tries again at a press', async () => {
  const { getAsked } = open({ isInFeed: true, answer: new Error('Network Error') });
  await settle();
  expect(screen.getByText('Who is in?')).toBeOnTheScreen();
  expect(screen.getByTestId('commentInput')).toBeOnTheScreen();
  await userEvent.press(screen.getByTestId('failedLoading'));
  expect(getAsked()).toBe(2);
});

it('keeps what an earlier visit has loaded, also when it cannot be loaded anew', async () => {
  const { getAsked } = open({ isLoaded: true, answer: new Error('Network Error') });
  expect(screen.getByText('Me!')).toBeOnTheScreen();
  await settle();
  expect(getAsked()).toBe(1);
  expect(screen.getByText('Who is in?')).toBeOnTheScreen();
  expect(screen.getByText('Me!')).toBeOnTheScreen();
});

it('says so when there is no such post', async () => {
  open({ answer: new Error('Request failed with status code 404') });
  await settle();
  expect(screen.getByText('Oops, we seem to be lost!')).toBeOnTheScreen();
  expect(tell).toHaveBeenCalledTimes(1);
});

it.each(['statusUpdate', 'deal'])('takes no thanks for a %s that waits for its date', async postType => {
  const waiting = { id: 'p', scheduledDate: '2030-05-01T09:00:00.000Z', payload: { postType, text: 'Soon' } };
  open({ answer: { data: { post: waiting, comments: [] } } });
  await settle();
  expect(screen.getByTestId('postPageBody')).toBeOnTheScreen();
  expect(screen.queryByTestId('thanksButton')).toBeNull();
});
