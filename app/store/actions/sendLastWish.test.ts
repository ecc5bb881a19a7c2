import { makeStore } from '../makeStore';
import { endSession } from '../session';
import { sendLastWish } from './sendLastWish';

/** A store to wish in, and the server's side: what has arrived, and the answers to give. */
function meet() {
  const store = makeStore();
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'me', name: 'Me' } });
  const arrived: boolean[] = [];
  const answers: { accept: () => void; refuse: () => void }[] = [];
  const wish = (value: boolean) =>
    store.dispatch(
      sendLastWish('thanks for p', value, () => {
        arrived.push(value);
        return new Promise<string>((resolve, reject) =>
          answers.push({ accept: () => resolve(`${value}`), refuse: () => reject(new Error('500')) }),
        );
      }),
    );
  const settle = () => new Promise(setImmediate);
  return { wish, arrived, answers, settle };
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
