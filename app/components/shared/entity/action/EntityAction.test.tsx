import { act, render, screen, userEvent } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';
import { apiClient } from '@/store/requests/apiClient';

import { EntityAction } from './EntityAction';
import type { EntityActionProps } from './types';
import { makeAnsweringStore } from '../../../../../test/answeringStore';
import { withStore } from '../../../../../test/withStore';

const openEntity = jest.spyOn(navigationService, 'navigateToEntity').mockReturnValue(undefined);
const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

type Shown = Omit<EntityActionProps, 'data'> & { data?: Partial<EntityActionProps['data']> };

function draw({ data, ...props }: Shown, answers: Record<string, object> = {}, userType: 0 | 1 = 0) {
  const answering = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me', userType } } }, answers);
  render(
    <EntityAction entityType={props.contentType} {...props} data={{ id: 'e', ...data }} />,
    withStore(answering.store),
  );
  return answering;
}

const allowed = { friendRequests: true, chatRequests: true };
const introduction = (friendshipStatus: number, privacyPermissions = {}): Shown => ({
  contentType: 'introduction',
  data: { actor: { id: 'ann', name: 'Ann', friendshipStatus, privacyPermissions } },
});

test.each<[string | null, 0 | 1, Shown]>([
  ['Join', 0, { contentType: 'group', data: { memberType: '4' } }],
  ['Pending', 0, { contentType: 'group', data: { memberType: '3' } }],
  ['Joined', 0, { contentType: 'group', data: { memberType: '0' } }],
  ['Interested', 0, { contentType: 'event', data: { userRSVP: '2' } }],
  ['Going', 0, { contentType: 'event', data: { userRSVP: '1' } }],
  ['Follow', 0, { contentType: 'page' }],
  ['Save', 0, { contentType: 'page', isThemePage: true }],
  ['Saved', 0, { contentType: 'list', isCarousel: true, data: { isSaved: true } }],
  [null, 0, { contentType: 'list' }],
  [null, 0, { contentType: 'statusUpdate' }],
  ['Thanked', 0, { contentType: 'statusUpdate', isCarousel: true, data: { liked: true } }],
  ['View Deal', 0, { contentType: 'deal' }],
  [null, 0, { contentType: 'deal', isPostPage: true }],
  ['Contact', 0, { contentType: 'deal', isPostPage: true, isMessageActionOnly: true }],
  ['View All', 0, { contentType: 'passive', data: { payload: { postSubType: 'communityJoined' } } }],
  [null, 0, { contentType: 'passive', data: { payload: { postSubType: 'itemCreated' } } }],
  ['Add Friend', 0, introduction(0, allowed)],
  [null, 0, introduction(0)],
  ['Add Friend', 1, introduction(0)],
  ['Pending', 0, introduction(2)],
  ['Respond', 0, introduction(3)],
  ['Message', 0, introduction(1, allowed)],
  [null, 0, introduction(1)],
  ['Message', 1, introduction(1)],
])('%s, to a user of type %i for %j', (label, userType, shown) => {
  draw(shown, {}, userType);
  const texts = ['Join', 'Pending', 'Joined', 'Interested', 'Going', 'Follow', 'Save', 'Saved', 'Thanked'];
  texts.push('View Deal', 'Contact', 'View All', 'Add Friend', 'Respond', 'Message');
  expect(texts.filter(text => screen.queryByText(text))).toEqual(label === null ? [] : [label]);
  expect(screen.queryAllByText('A')).toHaveLength(userType);
});

test.each([
  ['Save', false],
  ['Saved', true],
])('a deal’s round button is called %s', (label, saved) => {
  draw({ contentType: 'deal', isAbsoluteWrapper: true, data: { saved } });
  expect(screen.getAllByRole('button')).toEqual([screen.getByLabelText(label)]);
});

test.each([
  ['the page behind it', { id: 'page', ownerId: 'me' }],
  ['the member', { id: 'me' }],
])('nobody writes to themselves: %s', (_, actor) => {
  for (const size of ['small35', 'tiny'] as const) {
    draw({ contentType: 'job', actor, size });
    expect(screen.getByRole('button')).toBeDisabled();
  }
});

test('a group with rules is joined once they are accepted', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const { requests } = draw(
    { contentType: 'group', data: { memberType: '4', hasRules: true, rules: 'Be kind.', name: 'Cooks' } },
    { 'groups.join': { data: { members: [{ memberType: '2' }] } } },
  );
  await userEvent.press(screen.getByText('Join'));
  expect(requests).toEqual([]);
  await userEvent.press(screen.getByText('Accept'));
  // The second of two quick taps is for nobody.
  await userEvent.press(screen.getByText('Join'));
  expect(screen.queryByText('Accept')).toBeNull();
  expect(requests).toEqual([['groups.join', { groupId: 'e' }]]);
  expect(openEntity).not.toHaveBeenCalled();
  clock.mockRestore();
});

test('a group asks for its rules once, however slow the line', async () => {
  jest.spyOn(apiClient, 'request').mockImplementation(() => new Promise(() => {}));
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  render(<EntityAction contentType="group" data={{ id: 'e', rules: 'Be kind.' }} />, withStore(store));
  await userEvent.press(screen.getByText('Join'));
  await userEvent.press(screen.getByText('Accept'));
  await userEvent.press(screen.getByText('Joined'));
  expect(screen.queryByText('Accept')).toBeNull();
});

test.each([
  ['group', { memberType: '3' }, 'Pending'],
  ['event', { userRSVP: 3 }, 'Interested'],
  ['page', { followed: true }, 'Following'],
])('%s: what the member takes part in already is opened', async (contentType, data, label) => {
  const { requests } = draw({ contentType, data });
  await userEvent.press(screen.getByText(label));
  expect(openEntity.mock.calls).toEqual([[expect.objectContaining({ params: { entityId: 'e' } })]]);
  expect(requests).toEqual([]);
});

test('a press shows before the server has answered, and is taken back with a word when it refuses', async () => {
  let refuse = () => {};
  jest.spyOn(apiClient, 'request').mockImplementation(
    () =>
      new Promise((_, reject) => {
        refuse = () => reject(new Error('500'));
      }),
  );
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  render(<EntityAction contentType="page" data={{ id: 'e' }} />, withStore(store));
  await userEvent.press(screen.getByText('Follow'));
  expect(screen.getByText('Following')).toBeTruthy();
  await act(async () => refuse());
  expect(screen.getByText('Follow')).toBeTruthy();
  expect(alert).toHaveBeenCalledTimes(1);
});
