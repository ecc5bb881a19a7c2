import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import type { SentList } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

import { PollPost } from './PollPost';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
beforeAll(() => i18n.init());
// The shares glide to their place.
beforeEach(() => jest.useFakeTimers().clearAllMocks());

const me = { id: 'me', name: 'Me' };

const list: SentList = {
  id: 'l',
  name: 'Where to?',
  viewType: 'poll',
  totalVotes: 3,
  totalItems: 5,
  items: ['Lake', 'Yard', 'Boat', 'Roof', 'Park'].map((title, index) => ({
    id: title,
    title,
    totalVotes: index ? 0 : 3,
    creator: index ? { id: 'ann', name: 'Ann' } : me,
  })),
};

/** As a feed shows it, with the list as it stands in the store. */
function ShownPost({ isPostPage }: { isPostPage?: boolean }) {
  const entity = useAppSelector(state => selectList(state, 'l'));
  const post: PostRecord = {
    id: 'p',
    payload: { postType: 'entityShare' },
    sharedEntity: { entityType: 'list', entityId: 'l', entity },
  };
  return <PollPost data={post} isPostPage={isPostPage} maxVisibleItems={isPostPage ? undefined : 4} />;
}

function draw(answers: Record<string, object> = {}) {
  const answering = makeAnsweringStore({ auth: { user: me } }, answers);
  answering.store.dispatch({ type: 'LIST_LOADED', payload: list });
  render(<ShownPost />, withStore(answering.store));
  return answering;
}

const press = (button: ReturnType<typeof screen.getByText>) => userEvent.press(button);

it('shows the first answers with their shares, and leads to all', async () => {
  draw();
  expect(screen.getAllByTestId('customListPollItem')).toHaveLength(4);
  const [first, second] = screen.getAllByTestId('pollVoteButton');
  expect(first).toHaveTextContent(/100%/);
  expect(second).toHaveTextContent(/0%/);
  expect(screen.getByText('3 Votes')).toBeTruthy();
  await press(screen.getByText('View More'));
  expect(navigate).toHaveBeenCalledWith('ListView', { entityId: 'l', initialSortBy: '0' });
});

it('sends one vote however often it is pressed, and counts it when the server has', async () => {
  const { requests } = draw({ 'lists.vote': {} });
  const yard = () => screen.getAllByTestId('pollVoteButton')[1]!;
  fireEvent.press(yard());
  expect(yard()).toBeSelected();
  fireEvent.press(yard());
  await act(async () => {});
  expect(requests).toEqual([['lists.vote', { listId: 'l', listItemId: 'Yard' }]]);
  expect(yard()).toHaveTextContent(/25%/);
});

it('offers members to delete what they have added', async () => {
  const { requests } = draw({ 'lists.deleteListItem': { data: { totalItems: 4, totalVotes: 0 } } });
  await userEvent.longPress(screen.getByText('Yard'));
  expect(screen.queryByTestId('modalConfirmBtn')).toBeNull();
  await userEvent.longPress(screen.getByText('Lake'));
  await press(screen.getByTestId('modalConfirmBtn'));
  expect(requests).toEqual([['lists.deleteListItem', { listId: 'l', listItemId: 'Lake' }]]);
  expect(screen.queryByText('Lake')).toBeNull();
});
