import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { fetchTop } from '@/store/actions/pagedListActions';
import { slotPath } from '@/store/slots/paths';

import { Feed } from './Feed';
import { FeedWithSubheader, type FeedTab } from './FeedWithSubheader';
import { makeAnsweringStore } from '../../test/answeringStore';
import { withStore } from '../../test/withStore';

jest.useFakeTimers();

const navigation = Object.assign(Object.create(null), { isFocused: () => true, addListener: () => () => {} });

const post = (id: string, more: object = {}) => ({
  id,
  eventType: 'post',
  actor: { id: 'dana', name: 'Dana Levy' },
  payload: { postType: 'statusUpdate', text: `Words of ${id}`, ...more },
});

async function show(list: ReactNode, answers: Record<string, object>) {
  const { store, requests } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me' } } }, answers);
  render(<NavigationContext value={navigation}>{list}</NavigationContext>, withStore(store));
  await act(async () => {});
  return { store, requests };
}

const home = <Feed apiQuery={{ domain: 'feed', key: 'news' }} reducerStatePath={slotPath('newsFeed')} />;

it('draws every kind of entry with its card, and nothing for one that it does not know', async () => {
  const task = { id: 'task', eventType: 'activation_v2', fields: { header: 'Away this summer?', cta: 'Offer' } };
  const solutions = {
    id: 'solutions',
    eventType: 'suggestedSolutions',
    sectionData: { name: 'First steps', solutionChildren: [{ id: 's', name: 'Flats', solutionType: 'tag' }] },
  };
  const introduction = post('introduction', { postType: 'introduction' });
  await show(home, {
    'feed.news': { data: [post('one'), task, solutions, introduction, { id: 'x', eventType: 'newer' }] },
  });
  expect(screen.getByTestId('feedItemView')).toBeTruthy();
  expect(screen.getByTestId('activationCtaPost')).toBeTruthy();
  expect(screen.getByText('First steps')).toBeTruthy();
  expect(screen.getByTestId('introductionPost')).toBeTruthy();
});

it('hides a pinned post at once, also when another feed then shows it in its own place', async () => {
  const pinned = { ...post('pinned'), pinned: true };
  const { store } = await show(home, {
    'feed.news': { data: [{ ...pinned, injectedPinnedPost: true }, post('one')] },
    'feed.entity': { data: [pinned] },
  });
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(2);
  const payload = { hiddenPinnedItems: ['pinned'] };
  await act(async () => void store.dispatch({ type: 'SET_HIDDEN_PINNED_ITEMS', payload }));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(1);

  const ofWriter = {
    reducerStatePath: slotPath('entityFeed', 'dana'),
    query: { domain: 'feed', key: 'entity', params: { id: 'dana' } },
    normalizedSchema: 'FEED',
    options: { removeDuplicatePinnedPosts: true },
  } as const;
  await act(() => store.dispatch(fetchTop(ofWriter)));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(1);
});

it('shows a tab seen before without asking for it again, unless that was on another visit', async () => {
  const tabs: FeedTab[] = [
    {
      name: 'Activity',
      value: 'feed',
      apiQuery: { domain: 'feed', key: 'entity', params: { id: 'p' } },
      reducerStatePath: slotPath('entityFeed', 'p'),
      normalizedSchema: 'FEED',
    },
    {
      name: 'News',
      value: 'news',
      apiQuery: { domain: 'feed', key: 'news' },
      reducerStatePath: slotPath('newsFeed'),
      normalizedSchema: 'FEED',
    },
  ];
  const feed = <FeedWithSubheader tabs={tabs} initialTabValue="news" />;
  const { store, requests } = await show(feed, {
    'feed.entity': { data: [post('one'), post('two')] },
    'feed.news': { data: [post('three')] },
  });
  const user = userEvent.setup();
  const feeds = () => requests.map(([name]) => name).filter(name => name.startsWith('feed.'));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(1);
  await user.press(screen.getByText('Activity'));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(2);
  await user.press(screen.getByText('News'));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(1);
  expect(feeds()).toEqual(['feed.news', 'feed.entity']);

  screen.unmount();
  render(<NavigationContext value={navigation}>{feed}</NavigationContext>, withStore(store));
  await user.press(screen.getByText('Activity'));
  expect(screen.getAllByTestId('feedItemView')).toHaveLength(2);
  expect(feeds()).toEqual(['feed.news', 'feed.entity', 'feed.news', 'feed.entity']);
});
