import { watchMember } from '../session';
import type { AppThunk } from '../thunk';

type Outcome<Result = unknown> = {
  /** What the server holds now; nothing after a failure. */
  held?: unknown;
  /** Shows what the server has last agreed to. */
  showAgreed: () => void;
  result?: Result;
  failure?: { error: unknown };
};

type Display<Value> = {
  /** What the member sees before the press. */
  before: Value;
  show: (value: Value) => void;
};

/** The last wish about each thing, until it is over. */
const wishes = new Map<string, { value: unknown; over: Promise<Outcome>; hasSignedOut: () => boolean }>();

/**
 * For what a member can press again before the server has answered. One request at a time leaves about a thing, and
 * after it only the last wish, unless the server holds that already. A wish that isn't sent resolves with nothing. With
 * a `display` each wish shows at once, and when the last one fails, what the server has agreed to shows again.
 */
export const sendLastWish =
  <Result, Value>(
    about: string,
    value: Value,
    send: AppThunk<Promise<Result>>,
    display?: Display<Value>,
  ): AppThunk<Promise<Result | undefined>> =>
  async (dispatch, getState) => {
    display?.show(value);
    const last = wishes.get(about);
    const before = last?.hasSignedOut() ? undefined : last;
    if (before && before.value === value) {
      const { failure } = await before.over;
      // Whoever has left a screen and come back has said the same again, before the first answer.
      const isOver = failure && !wishes.has(about) && !before.hasSignedOut();
      if (isOver && display && display.before !== value) display.show(display.before);
      return undefined;
    }

    const hasSignedOut = watchMember(getState);
    const takeTurn = async (): Promise<Outcome<Result>> => {
      let showAgreed = () => display?.show(display.before);
      if (before) {
        const { held, ...earlier } = await before.over;
        showAgreed = earlier.showAgreed;
        if (wishes.get(about) !== wish || held === value || hasSignedOut()) return { held, showAgreed };
      }
      try {
        return { held: value, showAgreed: () => display?.show(value), result: await dispatch(send) };
      } catch (error) {
        return { showAgreed, failure: { error } };
      }
    };
    const wish = { value, over: takeTurn(), hasSignedOut };
    wishes.set(about, wish);

    const { result, failure, showAgreed } = await wish.over;
    const isLast = wishes.get(about) === wish;
    if (isLast) wishes.delete(about);
    if (failure) {
      if (isLast && !hasSignedOut()) showAgreed();
      throw failure.error;
    }
    return result;
  };
