import { act, render, screen, userEvent } from '@testing-library/react-native';

import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import type { PostRecord } from '@/core/records/post';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';

import { PostActionSheetButton } from './PostActionSheetButton';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const [MEMBER, ADMIN, SUPER_ADMIN] = [0, 1, 2] as const;

type Scene = {
  userType?: 0 | 1 | 2;
  isPostPage?: boolean;
  refreshFeed?: () => void;
  answers?: Record<string, object>;
};

async function openMenu(post: Partial<PostRecord>, { userType = MEMBER, answers, ...props }: Scene = {}) {
  const user = { id: 'me', name: 'Me', userType };
  const scheduledPosts = { data: ['p', 'q'] };
  const answering = makeAnsweringStore({ auth: { user }, scheduledPosts }, answers);
  render(
    <>
      <PostActionSheetButton post={{ id: 'p', payload: { postType: 'statusUpdate' }, ...post }} {...props} />
      <ActionSheetManager />
    </>,
    withStore(answering.store),
  );
  await userEvent.press(screen.getByTestId('postHeaderMoreBtn'));
  return answering;
}

const getRows = () =>
  screen.queryAllByTestId('actionSheetItemText').map(({ props }) => [props.children].flat().join(''));
const choose = (row: string) => userEvent.press(screen.getByText(row));

const guide = { payload: { postType: 'guide' } };
const deal = { payload: { postType: 'deal' } };
const own = { hasPermissions: ['edit', 'delete'] };
const group = { id: 'g', type: 'group' };
const all = ['edit', 'delete', 'pin_post', 'highlight_post'];

test.each<[string, Partial<PostRecord>, 0 | 1 | 2, string[]]>([
  ['a reader', {}, MEMBER, ['Report Post', 'Share Post']],
  ['a reader who can’t share', { context: { type: 'group', payload: { privacyType: '1' } } }, MEMBER, ['Report Post']],
  [
    'the reader of a pinned guide',
    { ...guide, injectedPinnedPost: true, saved: true },
    MEMBER,
    ['Hide Post', 'Report Post', 'Share Post', 'Unsave Post', 'Copy Link'],
  ],
  ['the author', own, MEMBER, ['Share Post', 'Edit Post', 'Delete Post']],
  ['whom the app has written of by itself', { payload: { postType: 'passive' }, ...own }, MEMBER, ['Delete Post']],
  [
    'the author of a deal',
    { ...deal, ...own },
    MEMBER,
    ['Share Post', 'Save Post', 'Edit Post', 'Update Duration', 'Delete Post'],
  ],
  [
    'who runs the group',
    { context: group, hasPermissions: all.slice(1) },
    MEMBER,
    ['Share Post', 'Highlight Post in Group', 'Pin Post in Group', 'Delete Post'],
  ],
  [
    'who runs the group, for a share that stands out',
    { context: group, hasPermissions: all.slice(2), pinned: true, sharedEntity: highlighted('event') },
    MEMBER,
    ['Share Post', 'Remove from Group Highlights', 'Unpin Post from Group'],
  ],
  [
    'an administrator, for a deal',
    { ...deal, hasPermissions: ['delete'], cq: 30 },
    ADMIN,
    [
      'Share Post',
      'Save Post',
      'Boost Up   (current score 30)',
      'Boost Down   (current score 30)',
      'Delete Post',
      'Delete Deal Permanently',
      'Report Post',
    ],
  ],
  [
    'a super administrator, for a guide to come',
    { ...guide, hasPermissions: ['delete'], scheduledDate: '2031-01-01' },
    SUPER_ADMIN,
    [
      'Add to story',
      'Share Post',
      'Save Post',
      'Boost Up   (current score 0)',
      'Boost Down   (current score 0)',
      'Delete Guide Permanently',
      'Report Post',
    ],
  ],
])('offers %s what they may do', async (_, post, userType, rows) => {
  await openMenu(post, { userType });
  expect(getRows()).toEqual([...rows, 'Cancel']);
});

function highlighted(entityType: 'event') {
  return { entityType, entityId: 'e', entity: { id: 'e', name: 'Picnic' }, highlighted: true };
}

test.each<[string, Partial<PostRecord>, string, string, [string, object]]>([
  ['a post', own, 'Delete Post', 'Are you sure you want to delete this post?', ['posts.delete', { postId: 'p' }]],
  [
    'a guide from the feed',
    { ...guide, ...own },
    'Delete Post',
    'This post will be deleted.',
    ['posts.removeFromFeed', { postId: 'p' }],
  ],
  [
    'a guide to come',
    { ...guide, ...own, scheduledDate: '2031-01-01' },
    'Delete Guide Permanently',
    'This will delete your guide forever!',
    ['posts.delete', { postId: 'p', isScheduled: true }],
  ],
])('deletes %s once the member says yes', async (_, post, row, question, command) => {
  const { requests } = await openMenu(post, { isPostPage: true, answers: { [command[0]]: {} } });
  await choose(row);
  expect(getRows()).toEqual([question, 'Yes', 'Cancel']);
  expect(requests).toEqual([]);
  await choose('Yes');
  expect(requests).toEqual([command]);
  expect(getRows()).toEqual([]);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
});

test('a scheduled post stays in its list, and the member hears of it, when it can’t be deleted', async () => {
  const { store } = await openMenu({ ...own, scheduledDate: '2031-01-01' });
  await choose('Delete Post');
  await choose('Yes');
  expect(store.getState().scheduledPosts.data).toEqual(['p', 'q']);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('pins a post, then asks the feed for its new order; a refusal leaves the feed alone', async () => {
  const refreshFeed = jest.fn();
  const post = { context: group, hasPermissions: all };
  await openMenu(post, { refreshFeed });
  await choose('Pin Post in Group');
  expect(refreshFeed).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(1);

  screen.unmount();
  await openMenu(post, { refreshFeed, answers: { 'posts.pin': {} } });
  await choose('Pin Post in Group');
  expect(refreshFeed).toHaveBeenCalledTimes(1);
});

// On the post's own page the menu knows no feed: it waits below, and loads once it is seen again.
test.each([
  ['that of its group', group, 'Pin Post in Group', 'entityFeed.g'],
  ['home, where members write in their own name', { id: 'ann', type: 'user' }, 'Pin Post in Page', 'newsFeed'],
])('pins a post on its own page, and empties the feed below: %s', async (_, context, row, feed) => {
  const { store } = await openMenu({ context, hasPermissions: all }, { answers: { 'posts.pin': {} } });
  await choose(row);
  expect(store.getState()).toHaveProperty(feed, expect.objectContaining({ data: null }));
});

test.each<[string, 0 | 1, Partial<PostRecord>, string[], object]>([
  ['a member', MEMBER, {}, ['Spam', 'Inappropriate'], {}],
  [
    'an administrator',
    ADMIN,
    { payload: { postType: 'deal', page: { id: 'page', name: 'Café' } }, actor: { id: 'ann', name: 'Ann' } },
    ['Bad Content'],
    { creatorName: 'Ann', creatorId: 'ann', pageId: 'page', pageName: 'Café' },
  ],
])('%s reports on a form, with reasons of their own', async (_, userType, post, reasons, details) => {
  await openMenu(post, { userType });
  await choose('Report Post');
  expect(getRows()).toEqual([]);
  const options = reasons.map(text => expect.objectContaining({ text }));
  const formSheet = expect.objectContaining({ options });
  const params = { formSheet, entityType: 'post', entityId: 'p', ...details };
  expect(navigate.mock.calls).toEqual([['AbusiveReportForm', params]]);
});

test('highlights what a post shares, not the post', async () => {
  const sharedEntity = { ...highlighted('event'), highlighted: false };
  const { requests } = await openMenu(
    { context: group, hasPermissions: all, payload: { postType: 'entityShare' }, sharedEntity },
    { answers: { 'groups.highlightEntity': {} } },
  );
  await choose('Highlight Post in Group');
  await act(async () => {});
  expect(requests).toEqual([['groups.highlightEntity', { groupId: 'g', entityId: 'e', entityType: 'event' }]]);
});
