import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FlatList } from 'react-native';

import type { SearchHit } from '@/core/records/search';
import { makeStore } from '@/store/makeStore';

import { SearchResultsList } from './SearchResultsList';
import { withStore } from '../../../test/withStore';

type Props = Partial<ComponentProps<typeof SearchResultsList>>;

const store = makeStore();
const querySearch = jest.fn();
const press = jest.fn();
const hits = (count: number): SearchHit[] =>
  Array.from({ length: count }, (_, index) => ({ objectID: `${index}`, name: `Ann ${index}`, entityType: 'user' }));

const list = (props: Props) => (
  <SearchResultsList
    query="a"
    resultsNumberPages={3}
    querySearch={querySearch}
    onSearchResultPress={press}
    {...props}
  />
);
const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');

beforeEach(() => jest.clearAllMocks());

it('asks for the page after the last one that has come, once at a time', () => {
  render(list({ results: hits(20) }), withStore(store));
  const showAndReachEnd = (props: Props) => {
    screen.rerender(list(props));
    reachEnd();
  };
  reachEnd();
  showAndReachEnd({ results: hits(20), isSearching: true });
  showAndReachEnd({ results: hits(40), page: 1 });
  showAndReachEnd({ results: hits(60), page: 2 });
  showAndReachEnd({ results: hits(20), query: 'b' });
  expect(querySearch.mock.calls).toEqual([
    ['a', 1],
    ['a', 2],
    ['b', 1],
  ]);
});

it.each<[string, Props, RegExp | undefined]>([
  ['what was not found', { results: [] }, /anything for a\./],
  ['that the search failed', { results: null }, /went wrong/],
  ['nothing while it searches', { results: [], isSearching: true }, undefined],
  ['nothing when its owner says it', { results: [], shouldShowEmptyState: false }, undefined],
])('tells %s', (_, props, text) => {
  render(list(props), withStore(store));
  if (text) expect(screen.getByText(text)).toBeTruthy();
  else expect(screen.queryByText(/./)).toBeNull();
});

it('leaves out a row that fails to draw, and hands over the others', () => {
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  const damaged = { objectID: 'x', entityType: 'page', tags: {} as never };
  render(list({ results: [damaged, ...hits(1)] }), withStore(store));
  fireEvent.press(screen.getByText('Ann 0'));
  expect(press).toHaveBeenCalledWith(hits(1)[0], 1);
});
