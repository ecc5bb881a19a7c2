import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { FlatList, Text } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { tellLinkArrival } from '@/shell/navigation/linkArrivals';
import { setConnection } from '@/store/actions/generalActions';
import { fetchTop, resetPagedList } from '@/store/actions/pagedListActions';
import { makeStore } from '@/store/makeStore';
import type { AppStore } from '@/store/publishedStore';
import { slotPath } from '@/store/slots/paths';

import { InfiniteScroll } from './InfiniteScroll';
import type { InfiniteScrollProps, ListItemProps } from './types';
import { withStore } from '../../../../test/withStore';

jest.useFakeTimers();

const draw = jest.fn();
function Row({ data }: ListItemProps) {
  draw(data);
  return <Text>{data}</Text>;
}

class Boundary extends Component<{ children: ReactNode }, { error?: unknown }> {
  state: { error?: unknown } = {};
  static getDerivedStateFromError = (error: unknown) => ({ error });
  render() {
    return this.state.error ? <Text>{String(this.state.error)}</Text> : this.props.children;
  }
}

const place = slotPath('newsFeed');

const listeners = new Set<() => void>();
const navigation = Object.assign(Object.create(null), {
  isFocused: () => true,
  addListener: (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  focus: () => listeners.forEach(listener => listener()),
});

/** What the server answers, request by request; then it stays silent. */
let answers: ({ data: string[]; hasMore?: boolean; totalCount?: number } | Error)[];

const ask = jest.fn(async (_params: object) => {
  const answer = answers.shift();
  if (!answer) return new Promise<never>(() => {});
  if (answer instanceof Error) throw answer;
  return { data: answer };
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

async function show(props: Partial<InfiniteScrollProps<ListItemProps>> = {}) {
  const store = makeStore();
  const list = (theme: string) => (
    <NavigationContext value={navigation}>
      <Boundary>
        <InfiniteScroll
          reducerStatePath={place}
          apiQuery={{ params: { theme } }}
          customFetchAction={ask}
          ListItemComponent={Row}
          ListEmptyComponent={<Text>Nothing</Text>}
          ListLoadingComponent={<Text>Wait</Text>}
          {...props}
        />
      </Boundary>
    </NavigationContext>
  );
  const { rerender } = render(list('food'), withStore(store));
  await act(async () => {});
  return { store, choose: async (theme: string) => act(async () => rerender(list(theme))) };
}

const platformList = () => screen.UNSAFE_getByType(FlatList).props;
const reachEnd = () => act(async () => platformList().onEndReached());
const pull = () => act(async () => platformList().refreshControl.props.onRefresh());
const scrollToEnd = () =>
  act(async () =>
    platformList().onScroll({
      nativeEvent: {
        contentOffset: { x: 0, y: 4200 },
        contentSize: { width: 390, height: 5000 },
        layoutMeasurement: { width: 390, height: 800 },
      },
    }),
  );
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

const twoPages = () => [{ data: ['a', 'b'], hasMore: true }, { data: ['c'] }];

it('appends further pages, and draws no entry twice', async () => {
  answers = twoPages();
  await show();
  await reachEnd();
  await reachEnd();
  expect(texts()).toEqual(['a', 'b', 'c']);
  expect(draw.mock.calls.flat()).toEqual(['a', 'b', 'c']);
  expect(ask).toHaveBeenCalledTimes(2);
});

it('goes on to the next page however often the member has searched, in lists too short to be scrolled', async () => {
  answers = twoPages();
  const { choose } = await show();
  for (const theme of ['kids', 'sports', 'art', 'tech']) {
    answers = twoPages();
    await choose(theme);
    await reachEnd();
    await reachEnd();
    expect(texts()).toEqual(['a', 'b', 'c']);
  }
});

it('tells the platform list of a touch before there is any: at the first one it would look for rows that have gone', async () => {
  const tell = jest.spyOn(FlatList.prototype, 'recordInteraction');
  answers = twoPages();
  await show();
  expect(tell).toHaveBeenCalledTimes(1);
});

it('asks for nothing more while another screen covers it', async () => {
  answers = twoPages();
  const isFocused = jest.spyOn(navigation, 'isFocused').mockReturnValue(false);
  await show();
  await reachEnd();
  expect(texts()).toEqual(['a', 'b']);
  isFocused.mockRestore();
  await reachEnd();
  expect(texts()).toEqual(['a', 'b', 'c']);
});

it('loads anew when a link leads to where it is, and not when the link leads away', async () => {
  answers = [{ data: ['old'] }, { data: ['new', 'old'] }];
  await show();
  const isFocused = jest.spyOn(navigation, 'isFocused').mockReturnValue(false);
  await act(async () => tellLinkArrival());
  expect(texts()).toEqual(['old']);
  isFocused.mockRestore();
  await act(async () => tellLinkArrival());
  expect(texts()).toEqual(['new', 'old']);
});

it('never shows under one filter what another has brought', async () => {
  answers = twoPages();
  const { choose } = await show();
  await choose('kids');
  expect(texts()).toEqual(['c']);
  await choose('sports');
  expect(texts()).toEqual(['Wait']);
  expect(ask.mock.calls.map(([params]) => params)).toMatchObject([
    { theme: 'food', page: 1 },
    { theme: 'kids', page: 1 },
    { theme: 'sports', page: 1 },
  ]);
});

it.each<[string, (store: AppStore) => unknown]>([
  ['emptied', store => store.dispatch(resetPagedList(place))],
  [
    'taken',
    store =>
      store.dispatch(
        fetchTop({ reducerStatePath: place, query: { params: { theme: 'kids' } }, customFetchAction: ask }),
      ),
  ],
])('loads anew for who comes back to it when its place was %s meanwhile', async (_, interfere) => {
  answers = [{ data: ['a'] }, { data: ['b'] }, { data: ['c'] }];
  const { store } = await show();
  const isFocused = jest.spyOn(navigation, 'isFocused').mockReturnValue(false);
  await act(async () => interfere(store));
  await act(async () => jest.advanceTimersByTime(2000));
  const asked = ask.mock.calls.length;
  expect(texts()).toEqual(['Wait']);
  isFocused.mockRestore();
  await act(async () => navigation.focus());
  await act(async () => jest.advanceTimersByTime(2000));
  expect(ask.mock.calls.slice(asked)).toEqual([[expect.objectContaining({ theme: 'food', page: 1 })]]);
  expect(texts()).not.toContain('Wait');
});

it('gives up after some pages without entries, until the member scrolls', async () => {
  answers = Array.from({ length: 20 }, () => ({ data: [], hasMore: true }));
  await show();
  expect(ask).toHaveBeenCalledTimes(6);
  expect(texts()).toEqual(['Nothing']);
  jest.advanceTimersByTime(2000);
  await scrollToEnd();
  expect(ask.mock.calls.length).toBeGreaterThan(6);
});

it('asks again for a page that has failed when the member scrolls on, though not at every step', async () => {
  answers = [{ data: ['a'], hasMore: true }, new Error('down'), { data: ['b'] }];
  await show();
  await reachEnd();
  await scrollToEnd();
  expect(ask).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(2000);
  await scrollToEnd();
  expect(texts()).toEqual(['a', 'b']);
  expect(ask.mock.lastCall).toMatchObject([{ page: 2 }]);
});

describe('when the first page fails', () => {
  const failure = new Error('down');

  it('offers to try again', async () => {
    answers = [failure, { data: ['a'] }];
    await show({ ListErrorComponent: ({ onRefresh }) => <TextButton onPress={onRefresh}>Again</TextButton> });
    await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText('Again'));
    expect(texts()).toEqual(['a']);
  });

  it('tries again by itself once the connection is back', async () => {
    answers = [failure, { data: ['a'] }];
    const { store } = await show({ ListErrorComponent: () => <Text>Failed</Text> });
    await act(async () => store.dispatch(setConnection({ online: false })));
    expect(texts()).toEqual(['Failed']);
    await act(async () => store.dispatch(setConnection({ online: true })));
    expect(texts()).toEqual(['a']);
  });

  it('leaves the error to the boundary around it', async () => {
    answers = [failure];
    await show();
    expect(texts()).toEqual(['Error: down']);
  });

  it('keeps quiet while there are entries to see', async () => {
    answers = [{ data: ['a'] }, failure];
    await show();
    await pull();
    expect(texts()).toEqual(['a']);
  });
});

it.each([
  ['before the first answer', [], ['header', 'sticky', 'always', 'Wait', 'footer']],
  ['empty', [{ data: [] }], ['header', 'sticky', 'always', 'top', 'Nothing', 'bottom', 'footer']],
  ['with entries', [{ data: ['a'] }], ['header', 'sticky', 'always', 'top', 'a', 'bottom', 'footer']],
])('puts its parts in their order %s', async (_, served, expected) => {
  answers = served;
  const part = (name: string) => <Text>{name}</Text>;
  await show({
    ListHeaderComponent: part('header'),
    stickyHeader: part('sticky'),
    extraTopComponentIndependent: part('always'),
    extraTopComponent: part('top'),
    extraBottomComponent: part('bottom'),
    ListFooterComponent: part('footer'),
  });
  expect(texts()).toEqual(expected);
});
