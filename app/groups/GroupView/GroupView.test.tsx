import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';

import { GroupView } from './GroupView';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

jest.useFakeTimers();
beforeAll(() => i18n.init());

let isFocused = true;
const listeners = new Set<() => void>();
const navigation = Object.assign(Object.create(null), {
  isFocused: () => isFocused,
  addListener: (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
});
const focus = (focused: boolean) =>
  act(async () => {
    isFocused = focused;
    listeners.forEach(tell => tell());
  });

const post = (id: string) => ({
  id,
  eventType: 'post',
  actor: { id: 'dana' },
  payload: { postType: 'statusUpdate', text: id },
});

type Opened = { group?: object; user?: object; params?: object; posts?: string[]; isOnlyKnown?: boolean };

async function open({ group, user, params, posts = ['first', 'second'], isOnlyKnown = false }: Opened) {
  const data = { id: 'g', name: 'Cooks', privacyType: '0', memberType: '2', groupType: '0', totals: {}, ...group };
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', name: 'Me', ...user } }, groups: { byId: isOnlyKnown ? { g: data } : {} } },
    {
      'groups.getGroup': isOnlyKnown ? new Error('Network Error') : { data },
      'groups.getHighlightedEntities': { data: [] },
      'feed.entity': { data: posts.map(post) },
    },
  );
  render(
    <NavigationContext value={navigation}>
      <GroupView route={{ key: 'group', name: 'GroupView', params: { entityId: 'g', ...params } }} />
    </NavigationContext>,
    withStore(store),
  );
  const waiting = ['groupLoadingState', 'topicLoadingState'].filter(id => screen.queryByTestId(id));
  await act(async () => {});
  const getAsked = (query: string) => requests.flatMap(([name, asked]) => (name === query ? [asked] : []));
  return { store, waiting, getAsked, feeds: getAsked('feed.entity') };
}

it.each<[string, Opened, number]>([
  ['a member', {}, 1],
  ['a visitor of an open group', { group: { memberType: '4' } }, 1],
  ['a visitor of a closed group', { group: { memberType: '4', privacyType: '1' } }, 0],
  ['an invited one', { group: { memberType: '5', privacyType: '1' } }, 0],
  ['who runs the whole app', { group: { memberType: '4', privacyType: '1' }, user: { userType: 2 } }, 1],
])('asks for the posts of a group only for those who may read them: %s', async (_, opened, times) => {
  const { feeds } = await open(opened);
  expect(feeds).toHaveLength(times);
  expect(screen.queryByText('Sorry, this is a closed group.') !== null).toBe(times === 0);
});

it.each([
  [{}, 'topicLoadingState'],
  [{ groupType: '0' }, 'groupLoadingState'],
])('waits in the shape of what %j announces', async (params, state) => {
  expect((await open({ params })).waiting).toEqual([state]);
});

it('goes on showing a group that was open before when it can’t be loaded anew', async () => {
  await open({ isOnlyKnown: true });
  expect(screen.getByText('first')).toBeOnTheScreen();
});

it.each([
  ['its own answer', { group: { totals: null } }],
  ['a list that comes late', {}],
])('stays open when %s doesn’t count what is in it', async (_answer, opened) => {
  const { store } = await open(opened);
  const listed = { id: 'g', name: 'Bakers', totals: null };
  act(() => void store.dispatch({ type: 'ADD_ENTITIES', payload: { data: { groups: { g: listed } } } }));
  expect(screen.getByText('Bakers')).toBeOnTheScreen();
  expect(screen.getByText('first')).toBeOnTheScreen();
});

it('shows the post of a notification between two headings', async () => {
  const { feeds } = await open({ params: { firstPostId: 'first', subTab: 'v1' } });
  expect(feeds).toEqual([expect.objectContaining({ id: 'g', firstPostId: 'first', personalized: 'v1' })]);
  const texts = screen
    .getAllByText(/^(From Notifications|New Activity|first|second)$/)
    .map(({ props }) => props.children);
  expect(JSON.stringify(texts)).toMatch(/From Notifications.*first.*New Activity.*second/);
});

it('asks for the group again once the member comes back to it', async () => {
  const { getAsked } = await open({});
  await focus(false);
  expect(getAsked('groups.getGroup')).toHaveLength(1);
  await focus(true);
  expect(getAsked('groups.getGroup')).toHaveLength(2);
});
