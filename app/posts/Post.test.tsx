import { render, screen } from '@testing-library/react-native';

import type { PostPayload, PostRecord } from '@/core/records/post';

import type { PostProps } from './cardProps';
import { Post } from './Post';
import { makeAnsweringStore } from '../../test/answeringStore';
import { withStore } from '../../test/withStore';

const job: PostPayload = { postType: 'job', title: 'Cook' };
const status: PostPayload = { postType: 'statusUpdate', text: 'Hello' };
const poll: PostRecord['sharedEntity'] = {
  entityType: 'list',
  entityId: 'l',
  entity: { id: 'l', name: 'Where to?', viewType: 'poll', items: { data: [] } },
};

type Shown = Omit<PostProps, 'data'> & { post: Partial<PostRecord> };

function draw({ post, ...props }: Shown) {
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me' } } });
  const data = { id: 'p', actor: { id: 'ann', name: 'Ann' }, ...post };
  render(<Post {...props} data={data} testID="card" />, withStore(store));
}

const parts = { header: 'postHeaderMoreBtn', footer: 'thanksButton', poll: 'pollPost', activation: 'activationPost' };

const getParts = () => Object.entries(parts).flatMap(([name, testID]) => (screen.queryByTestId(testID) ? name : []));

const board = { originType: 'Post Result List' };

test.each<[string, string[], Shown]>([
  ['has an author and actions', ['header', 'footer'], { post: { payload: status } }],
  ['waits for its time', ['header'], { post: { payload: status, scheduledDate: '2030-01-01' } }],
  ['stands on a board', ['footer'], { ...board, post: { payload: job } }],
  ['is a status on a board', ['header', 'footer'], { ...board, post: { payload: status } }],
  ['is asked to show neither', [], { withoutPostHeader: true, withoutPostFooter: true, post: { payload: status } }],
  ['shares a poll', ['footer', 'poll'], { post: { payload: { postType: 'entityShare' }, sharedEntity: poll } }],
  [
    'answers an activation',
    ['header', 'footer', 'activation'],
    { post: { payload: { postType: 'activation', title: 'Why?' } } },
  ],
])('a post that %s', (_what, expected, shown) => {
  draw(shown);
  expect(getParts()).toEqual(expected);
});

test.each([
  ['ann', 1],
  ['me', 0],
])('an answer by %s offers friendship %i times', (id, times) => {
  const actor = { id, name: 'Ann', privacyPermissions: { friendRequests: true } };
  draw({ post: { actor, payload: { postType: 'activation', title: 'Why?' } } });
  expect(screen.queryAllByRole('button', { name: 'Add Friend' })).toHaveLength(times);
});

test.each<[string, PostPayload | undefined]>([
  ['an introduction, which has a card of its own', { postType: 'introduction' }],
  ['a new item of a list', { postType: 'passive', postSubType: 'itemCreated' }],
  ['a type of the future', { postType: 'hologram' }],
  ['a post without content', undefined],
])('draws nothing for %s', (_what, payload) => {
  draw({ post: { payload } });
  expect(screen.toJSON()).toBeNull();
});
