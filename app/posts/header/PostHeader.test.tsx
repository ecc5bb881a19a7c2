import { act, render, screen, userEvent } from '@testing-library/react-native';

import type { PostRecord, SharedEntity } from '@/core/records/post';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';
import type { PostHeaderProps } from '../cardProps';
import { PostHeader } from './PostHeader';

const openEntity = jest.spyOn(navigationService, 'navigateToEntity').mockReturnValue(undefined);
const openProfile = jest.spyOn(navigationService, 'navigateToProfile').mockReturnValue(undefined);
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const hood = { id: 'h', name: 'Kreuzberg' };
const ann = {
  id: 'ann',
  name: 'Ann',
  type: 'user',
  media: { thumbnail: 'ann.png' },
  privacyPermissions: { friendRequests: true },
};

type Scene = Omit<PostHeaderProps, 'post'> & { userType?: 0 | 1 };

function draw(post: Partial<PostRecord>, { userType = 0, ...props }: Scene = {}) {
  const user = { id: 'me', userType, journey: { neighborhood: hood } };
  const appSettings = { data: { topics: [{ id: 'g', name: 'Cooks', tags: ['eatDrink'] }] } };
  const answering = makeAnsweringStore(
    { auth: { user, appSettings } },
    { 'friendships.invite': {}, 'friendships.unfriend': {} },
  );
  render(
    <PostHeader
      post={{ id: 'p', actor: ann, payload: { postType: 'statusUpdate', text: 'Hi' }, ...post }}
      {...props}
    />,
    withStore(answering.store),
  );
  return answering;
}

type Node = ReturnType<typeof screen.toJSON> | string;

/** What the header says, glyphs and marks left out. */
const read = (node: Node | Node[] | null = screen.toJSON()): string => {
  if (Array.isArray(node)) return node.map(each => read(each)).join('');
  if (typeof node === 'string') return node.replace(/[\u202A\uE000-\uF8FF]/g, '');
  return read(node?.children ?? []);
};

const now = () => new Date().toISOString();
const group = { id: 'g', type: 'group', name: 'Cooks', payload: { groupType: '1' } };
const thing = { id: 'e', name: 'Picnic' };
const list: SharedEntity = { entityType: 'list', entityId: 'e', entity: thing };
const share = (sharedEntity: SharedEntity, entityCreation = false) => ({
  payload: { postType: 'entityShare', templateData: { entityCreation } },
  sharedEntity,
});
const guide = { id: 'e', payload: { postType: 'guide' }, actor: { id: 'omer', name: 'Omer', type: 'user' } };

test.each<[string, Partial<PostRecord>, Scene?]>([
  ['AnnToday', {}],
  ['AnnToday ·  edited', { edited: true }],
  ['AnnToday ·  pinned post', { edited: true, injectedPinnedPost: true }],
  ['AnnScheduled to May 01, 2031 12:00PM', { scheduledDate: '2031-05-01T12:00:00' }],
  ['AnnConnected instagram account.', { payload: { postType: 'passive', postSubType: 'instagramConnect' } }],
  ['AnnBerlinToday', { postLocation: 'Berlin' }],
  ['AnnToday', { postLocation: 'Berlin', contextCountryCode: ['1', '2'], communityItem: true }],
  ['AnnToday', { postLocation: 'Berlin', context: { type: 'region' } }],
  ['AnnTodayPosted in Cooks', { context: group }],
  ['AnnToday', { context: group }, { screenContextType: 'group' }],
  ['AnnToday posted in Kreuzberg', { context: { type: 'neighborhood' }, inHood: [{ neighborhoodId: 'h' }] }],
  ['AnnToday', { context: { type: 'neighborhood' }, inHood: [{ neighborhoodId: 'far' }] }],
  ['AnnTodaypublished a new guide', { payload: { postType: 'guide' } }],
  ['Ann shared a listToday', share(list)],
  ['AnnTodayCreated a list', share(list, true)],
  ['AnnToday', share({ entityType: 'group', entityId: 'e', entity: thing }, true)],
  ['Ann shared a list to the group CooksToday', { ...share(list), context: group }],
  ["Ann shared Omer's guideToday", share({ entityType: 'post', entityId: 'e', entity: { post: guide } })],
  ['\u2068Ann\u202E\u2069 shared a listToday', { ...share(list), actor: { ...ann, name: 'Ann\u202E' } }],
  ['Ann sharedToday', share({ entityType: 'post', entityId: 'e', entity: null })],
])('says %j', (expected, post, scene = {}) => {
  draw({ eventTime: now(), ...post }, { showMenuBtn: false, ...scene });
  expect(read()).toBe(expected);
});

const outside = { communityItem: true, postLocation: 'Berlin' };
const author = (friendshipStatus: number, mayAsk = true) => ({
  ...outside,
  actor: { ...ann, friendshipStatus, privacyPermissions: { friendRequests: mayAsk } },
});

test.each<[string | undefined, string, Partial<PostRecord>, (0 | 1)?]>([
  ['Add Friend', 'a stranger', author(0)],
  [undefined, 'a stranger who takes no requests', author(0, false)],
  ['Add Friend', 'the same, for an administrator', author(0, false), 1],
  ['Pending', 'who was asked', author(2)],
  ['Pending', 'who said no', author(4)],
  [undefined, 'a friend', author(1)],
  [undefined, 'who asked the member', author(3)],
  [undefined, 'the member', { ...outside, actor: { ...ann, id: 'me' } }],
  [undefined, 'somebody of the own circle', { postLocation: 'Berlin' }],
  [undefined, 'who shares something', { ...outside, ...share(list) }],
  ['Follow page', 'a page', { ...outside, actor: { ...ann, type: 'page' } }],
])('offers %s beside a post of %s', (action, _, post, userType = 0) => {
  draw(post, { userType });
  const actions = ['Add Friend', 'Pending', 'Follow page'];
  expect(actions.filter(each => screen.queryByText(new RegExp(each)))).toEqual(action ? [action] : []);
});

test('asks the author to be a friend, and takes that back', async () => {
  const { requests } = draw(author(0));
  await userEvent.press(screen.getByText(/Add Friend/));
  await userEvent.press(screen.getByText(/Pending/));
  expect(screen.getByText(/Add Friend/)).toBeTruthy();
  expect(requests).toEqual([
    ['friendships.invite', { toIds: ['ann'] }],
    ['friendships.unfriend', { toId: 'ann' }],
  ]);
});

test('names the topic of a post in the member’s language', async () => {
  await i18n.setLocale('de');
  draw({ context: group });
  expect(screen.getByText('Essen & Trinken')).toBeTruthy();
  await act(() => i18n.setLocale('en'));
});

test('opens whoever and whatever it names', async () => {
  draw({ ...share({ entityType: 'post', entityId: 'e', entity: { post: guide } }), context: group });
  await userEvent.press(screen.getByText('Ann'));
  await userEvent.press(screen.getByText('Omer'));
  expect(openProfile.mock.calls.map(([{ entityId }]) => entityId)).toEqual(['ann', 'omer']);
  await userEvent.press(screen.getByText("'s guide"));
  await userEvent.press(screen.getByText('Cooks'));
  expect(openEntity.mock.calls).toEqual([
    [{ entityType: 'post', params: { entityId: 'e' } }],
    [{ entityType: 'group', params: { entityId: 'g', groupType: '1' } }],
  ]);

  screen.unmount();
  draw({ context: { type: 'neighborhood' }, inHood: [{ neighborhoodId: 'h' }] });
  await userEvent.press(screen.getByText('Kreuzberg'));
  expect(navigate).toHaveBeenCalledWith('MyNeighborhoodView', { neighborhood: hood });
});
