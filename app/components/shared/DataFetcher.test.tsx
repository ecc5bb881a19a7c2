import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { makeStore } from '@/store/makeStore';
import { apiClient } from '@/store/requests/apiClient';
import type { QueryDescriptor } from '@/store/requests/apiQuery';

import { DataFetcher } from './DataFetcher';
import { Screen } from './Screen';
import { withStore } from '../../../test/withStore';

const request = jest.spyOn(apiClient, 'request');
beforeEach(() => jest.clearAllMocks());

type Props = { route: { params: object }; data?: unknown };

const Reviews = ({ data }: Props) => <Text>reviews {JSON.stringify(data)}</Text>;
const apiQueryParams: QueryDescriptor = { domain: 'reviews', key: 'getReviews', params: { pageId: '1' } };
const ReviewsScreen = Screen()(DataFetcher(Object.assign(Reviews, { apiQueryParams })));

const open = (params: object) => render(<ReviewsScreen route={{ params }} />, withStore(makeStore()));

it('draws the screen with the answer to its query', async () => {
  request.mockResolvedValue({ data: { data: [{ id: '7' }] } });
  open({ dataFetcherParams: { userId: '2' } });
  expect(screen.queryByText(/reviews/)).toBeNull();
  await screen.findByText('reviews [{"id":"7"}]');
});

it('asks nothing when the caller has the data', () => {
  open({ preventFetching: true });
  screen.getByText(/^reviews/);
  expect(request).not.toHaveBeenCalled();
});

it('offers to try again when the query fails', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of what its boundaries catch
  request.mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue({ data: { data: [] } });
  open({});
  await userEvent.press(await screen.findByRole('button'));
  await screen.findByText('reviews []');
});
