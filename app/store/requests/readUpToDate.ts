import { isString, without } from '@/core/collections';
import { waitAtMost } from '@/core/values';

import { selectMemberId } from '../selectors/member';
import { SignedOutError, watchMember } from '../session';
import type { AppThunk } from '../thunk';

/** On its way to the server and back. */
type Command = {
  ids: string[];
  /** Something may come by it to the member's own lists. */
  bringsNews: boolean;
  isTaken: boolean;
  /** Comes in time, also when the command hangs. */
  end: Promise<void>;
};

const commands = new Set<Command>();

/** For each read on its way, the commands that have been so meanwhile. */
const reads = new Set<Set<Command>>();

/** In milliseconds: for an older command, which hangs, no screen waits. */
const PATIENCE = 10_000;

/**
 * An id, the name of a field that has changed, or a command's parameters: the ids among them look like nothing else,
 * whatever their fields are called.
 */
type Subject = string | object;

const findIds = (subject: Subject): string[] =>
  isString(subject) ? [JSON.stringify(subject)] : (JSON.stringify(subject).match(/"[0-9a-f]{24}"/g) ?? []);

/** Lets the reads know that are on their way, and those that begin before the command is answered. */
export function noteCommand<Answer>(subject: Subject, answer: Promise<Answer>, bringsNews = true): Promise<Answer> {
  const settle = (isTaken: boolean) => () => {
    command.isTaken = isTaken;
    commands.delete(command);
  };
  const end = waitAtMost(PATIENCE, answer.then(settle(true), settle(false)));
  const command: Command = { ids: findIds(subject), bringsNews, isTaken: false, end };
  [commands, ...reads].forEach(known => known.add(command));
  return answer;
}

/** The same for what brings nothing to the member's own lists: these don't wait for it. */
export const noteChange = <Answer>(subject: Subject, answer: Promise<Answer>) => noteCommand(subject, answer, false);

/**
 * What was asked for before a step of the member's and comes after it tells how things were before, and would undo the
 * step on the screen. An answer that names what a command has changed meanwhile is therefore asked for anew, once the
 * command is answered. So is what was asked for by the member's id: their own lists don't name yet what has just come.
 */
export const readUpToDate =
  <Answer>(
    params: unknown,
    ask: () => Promise<Answer>,
    getData: (answer: Answer) => unknown,
  ): AppThunk<Promise<Answer>> =>
  async (dispatch, getState) => {
    const hasSignedOut = watchMember(getState);
    const meanwhile = new Set(commands);
    reads.add(meanwhile);
    const answer = await ask().finally(() => reads.delete(meanwhile));
    if (meanwhile.size === 0) return answer;

    const asked = JSON.stringify([params]);
    const told = asked + JSON.stringify([getData(answer)]);
    const memberId = `"${selectMemberId(getState())}"`;
    const isOwn = asked.includes(memberId);
    const concerned = [...meanwhile].filter(({ ids, bringsNews }) => {
      // Beside others, the member's id only tells who does it.
      const others = without(ids, memberId);
      return (isOwn && bringsNews) || (others.length > 0 ? others : ids).some(id => told.includes(id));
    });
    await Promise.all(concerned.map(({ end }) => end));
    // What has failed has changed nothing.
    if (!concerned.some(({ isTaken }) => isTaken)) return answer;
    if (hasSignedOut()) throw new SignedOutError();
    return dispatch(readUpToDate(params, ask, getData));
  };
