import { watchMember } from '../session';
import type { AppThunk } from '../thunk';

type Outcome<Result = unknown> = {
  /** What the server holds now; nothing after a failure. */
  held?: unknown;
  result?: Result;
  failure?: { error: unknown };
};

/** The last wish about each thing, until it is over. */
const wishes = new Map<string, { value: unknown; over: Promise<Outcome>; hasSignedOut: () => boolean }>();

/**
 * For what a member can press again before the server has answered. One request at a time leaves about a thing, and
 * after it only the last wish, unless the server holds that already. A wish that isn't sent resolves with nothing.
 */
export const sendLastWish =
  <Result>(about: string, value: unknown, send: AppThunk<Promise<Result>>): AppThunk<Promise<Result | undefined>> =>
  async (dispatch, getState) => {
    const last = wishes.get(about);
    const before = last?.hasSignedOut() ? undefined : last;
    if (before && before.value === value) {
      await before.over;
      return undefined;
    }

    const hasSignedOut = watchMember(getState);
    const takeTurn = async (): Promise<Outcome<Result>> => {
      if (before) {
        const { held } = await before.over;
        if (wishes.get(about) !== wish || held === value || hasSignedOut()) return { held };
      }
      try {
        return { held: value, result: await dispatch(send) };
      } catch (error) {
        return { failure: { error } };
      }
    };
    const wish = { value, over: takeTurn(), hasSignedOut };
    wishes.set(about, wish);

    const { result, failure } = await wish.over;
    if (wishes.get(about) === wish) wishes.delete(about);
    if (failure) throw failure.error;
    return result;
  };
