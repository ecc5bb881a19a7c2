import { isObject } from '@/core/collections';
import { waitAtMost } from '@/core/values';

import { selectMemberId } from '../selectors/member';
import { SignedOutError, watchMember } from '../session';
import type { AppThunk } from '../thunk';

/** On its way to the server and back. */
type Command = {
  /** What it is about. */
  ids: string[];
  isTaken: boolean;
  /** Comes in time, also when the command hangs. */
  end: Promise<void>;
};

const commands = new Set<Command>();

/** For each read on its way, the commands that have been so meanwhile. */
const reads = new Set<Set<Command>>();

/** In milliseconds: for an older command, which hangs, no screen waits. */
const PATIENCE = 10_000;

/** The ids among the parameters of a command. That of a notification is called by what happens to it. */
function findIds(params: unknown, field = ''): string[] {
  if (typeof params === 'string') return params && /^(id|markRead)$|Ids?$/.test(field) ? [params] : [];
  if (!isObject(params)) return [];
  return Object.entries(params).flatMap(([name, value]) => findIds(value, Array.isArray(params) ? field : name));
}

/** Lets the reads know that are on their way, and those that begin before the command is answered. */
export function noteCommand(subject: object, answer: Promise<unknown>) {
  const settle = (isTaken: boolean) => () => {
    command.isTaken = isTaken;
    commands.delete(command);
  };
  const end = waitAtMost(PATIENCE, answer.then(settle(true), settle(false)));
  const command: Command = { ids: findIds(subject), isTaken: false, end };
  [commands, ...reads].forEach(known => known.add(command));
}

/**
 * What was asked for before a step of the member's and comes after it tells how things were before, and would undo the
 * step on the screen. An answer that names what a command has changed meanwhile is therefore asked for anew, once the
 * command is answered. So is all that is the member's own: such a list doesn't name yet what has just come to it.
 */
export const readUpToDate =
  <Answer>(
    query: unknown,
    ask: () => Promise<Answer>,
    getData: (answer: Answer) => unknown,
  ): AppThunk<Promise<Answer>> =>
  async (dispatch, getState) => {
    const hasSignedOut = watchMember(getState);
    const meanwhile = new Set(commands);
    reads.add(meanwhile);
    const answer = await ask().finally(() => reads.delete(meanwhile));
    if (meanwhile.size === 0) return answer;

    const asked = JSON.stringify(query);
    const told = asked + JSON.stringify(getData(answer));
    const memberId = selectMemberId(getState());
    const isOwn = Boolean(memberId && asked.includes(memberId));
    const concerned = [...meanwhile].filter(({ ids }) => isOwn || ids.some(id => told.includes(JSON.stringify(id))));
    await Promise.all(concerned.map(({ end }) => end));
    // What has failed has changed nothing.
    if (!concerned.some(({ isTaken }) => isTaken)) return answer;
    if (hasSignedOut()) throw new SignedOutError();
    return dispatch(readUpToDate(query, ask, getData));
  };
