import { makeAnsweringStore } from '../../../test/answeringStore';
import { makeStore } from '../makeStore';
import { endSession } from '../session';
import type { AppDispatch } from '../thunk';
import { setRSVP } from './eventActions';
import { declineFriendRequest, inviteFriendRequest } from './friendshipActions';
import { joinGroup } from './groupActions';
import { followPage } from './pageActions';
import { likePost } from './postActions';
import { saveToThemes } from './savingActions';
import { sendLastWish } from './sendLastWish';

/** A store to wish in, and the server's side: what has arrived, and the answers to give. */
function meet() {
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  const arrived: boolean[] = [];
  const answers: { accept: () => void; refuse: () => void }[] = [];
  const shown = [false];
  const wish = (value: boolean) => {
    const send = () => {
      arrived.push(value);
      return new Promise<string>((resolve, reject) =>
        answers.push({ accept: () => resolve(`${value}`), refuse: () => reject(new Error('500')) }),
      );
    };
    const display = { before: shown.at(-1), show: (next?: boolean) => void shown.push(Boolean(next)) };
    return store.dispatch(sendLastWish('anything', value, send, display));
  };
  const settle = () => new Promise(setImmediate);
  return { wish, arrived, answers, settle, shown };
}

test('while a request is under way, only the last wish waits, and what the server holds is not sent again', async () => {
  const { wish, arrived, answers, settle } = meet();
  const first = wish(true);
  const repeated = wish(true);
  const others = [wish(false), wish(true), wish(false)];
  await settle();
  expect(arrived).toEqual([true]);

  answers[0]?.accept();
  await settle();
  expect(arrived).toEqual([true, false]);
  const changedMind = wish(true);
  const andBack = wish(false);
  answers[1]?.accept();
  expect(await Promise.all([first, repeated, ...others, changedMind, andBack])).toEqual([
    'true',
    undefined,
    undefined,
    undefined,
    'false',
    undefined,
    undefined,
  ]);
  expect(arrived).toEqual([true, false]);

  void wish(false);
  await settle();
  expect(arrived).toEqual([true, false, false]);
  answers[2]?.accept();
});

test('a failure is told once, and the wish after it is sent', async () => {
  const { wish, arrived, answers, settle } = meet();
  const failed = wish(true);
  const repeated = wish(true);
  const takenBack = wish(false);
  await settle();
  answers[0]?.refuse();
  await expect(failed).rejects.toThrow('500');
  expect(await repeated).toBeUndefined();
  answers[1]?.accept();
  expect(await takenBack).toBe('false');
  expect(arrived).toEqual([true, false]);
});

test.each([
  ['has agreed to before', ['accept', 'refuse'], [false, true, false, true]],
  ['held at first', ['refuse', 'refuse'], [false, true, false, false]],
] as const)('after a failure of the last wish the member sees again what the server %s', async (_, ends, seen) => {
  const { wish, answers, settle, shown } = meet();
  const wanted = Promise.allSettled([wish(true), wish(false)]);
  for (const [index, end] of ends.entries()) {
    await settle();
    answers[index]?.[end]();
  }
  await wanted;
  expect(shown).toEqual(seen);
});

test('a failure shows on every screen on which the member has wished the same', async () => {
  const store = makeStore();
  const fail = () => Promise.reject(new Error('500'));
  const screens = [jest.fn(), jest.fn()];
  const wanted = screens.map(show => store.dispatch(sendLastWish('anything', true, fail, { before: false, show })));
  await Promise.allSettled(wanted);
  expect(screens.map(({ mock }) => mock.calls)).toEqual([
    [[true], [false]],
    [[true], [false]],
  ]);
});

test('who has signed out wishes nothing any more, and keeps nobody waiting', async () => {
  const { wish, arrived, answers, settle } = meet();
  const answered = wish(true);
  const waiting = wish(false);
  await settle();
  endSession();
  answers[0]?.accept();
  expect([await answered, await waiting, arrived]).toEqual(['true', undefined, [true]]);

  void wish(true);
  await settle();
  endSession();
  void wish(true);
  await settle();
  expect(arrived).toEqual([true, true, true]);
});

const me = { id: 'me', name: 'Me' };

test.each<[string, (dispatch: AppDispatch) => Promise<unknown>]>([
  ['posts.like', dispatch => dispatch(likePost({ postId: 'p', actor: me }))],
  ['groups.join', dispatch => dispatch(joinGroup({ groupId: 'g', user: me }))],
  ['pages.addFollowers', dispatch => dispatch(followPage({ pageId: 'p' }))],
  ['events.setRSVP', dispatch => dispatch(setRSVP({ eventId: 'e', rsvpStatus: 3 }))],
  [
    'themes.save',
    dispatch => dispatch(saveToThemes({ entityId: 'p', entityType: 'page', themes: ['food'], actor: me })),
  ],
  ['friendships.invite', dispatch => dispatch(inviteFriendRequest({ userId: 'ann' }))],
  ['friendships.unfriend', dispatch => dispatch(declineFriendRequest({ userId: 'ann' }))],
])('two quick presses send %s once', async (command, press) => {
  const { store, requests } = makeAnsweringStore({ auth: { user: me } }, { [command]: { data: {} } });
  await Promise.all([press(store.dispatch), press(store.dispatch)]);
  expect(requests.map(([name]) => name)).toEqual([command]);
});
