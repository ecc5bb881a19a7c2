import { isObject } from '@/core/collections';
import { waitAtMost } from '@/core/values';

import { selectMemberId } from '../selectors/member';
import { SignedOutError, watchMember } from '../session';
import type { AppThunk } from '../thunk';

/** On its way to the server and back. */
type Command = {
  /** All that it says: an id among it counts, whatever its field is called. */
  texts: string[];
  isTaken: boolean;
  /** Comes in time, also when the command hangs. */
  end: Promise<void>;
};

const commands = new Set<Command>();

/** For each read on its way, the commands that have been so meanwhile. */
const reads = new Set<Set<Command>>();

/** In milliseconds: for an older command, which hangs, no screen waits. */
const PATIENCE = 10_000;

function findTexts(params: unknown): string[] {
  if (isObject(params)) return Object.values(params).flatMap(findTexts);
  return typeof params === 'string' && params ? [params] : [];
}

/**
 * Lets the reads know that are on their way, and those that begin before the command is answered. The catalogue notes
 * each command with its parameters; an action whose command changes something that these don't name notes that too.
 */
export function noteCommand<Answer>(params: unknown, answer: Promise<Answer>): Promise<Answer> {
  const settle = (isTaken: boolean) => () => {
    command.isTaken = isTaken;
    commands.delete(command);
  };
  const end = waitAtMost(PATIENCE, answer.then(settle(true), settle(false)));
  const command: Command = { texts: findTexts(params), isTaken: false, end };
  [commands, ...reads].forEach(known => known.add(command));
  return answer;
}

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

    const asked = findTexts(params);
    const ids = `${JSON.stringify(getData(answer))}`.matchAll(/id":"([^"]+)/gi);
    const named = new Set([...asked, ...Array.from(ids, ([, id]) => id)]);
    const isOwn = asked.includes(selectMemberId(getState()) ?? '');
    const concerned = [...meanwhile].filter(({ texts }) => isOwn || texts.some(text => named.has(text)));
    await Promise.all(concerned.map(({ end }) => end));
    // What has failed has changed nothing.
    if (!concerned.some(({ isTaken }) => isTaken)) return answer;
    if (hasSignedOut()) throw new SignedOutError();
    return dispatch(readUpToDate(params, ask, getData));
  };
