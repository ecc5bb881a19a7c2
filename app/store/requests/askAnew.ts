import { isObject } from '@/core/collections';
import { waitAtMost } from '@/core/values';

/** On its way to the server and back. */
type Command = {
  ids: string[];
  /** Whether the server has taken it; nothing when it hangs. */
  isTaken: Promise<boolean | undefined>;
};

const commands = new Set<Command>();

/** For each read on its way, the commands that have been so meanwhile. */
const reads = new Set<Set<Command>>();

/** In milliseconds: for an older command, which hangs, no screen waits. */
const PATIENCE = 5000;

/** The ids among the parameters of a command. That of a notification is called by what happens to it. */
function findIds(params: unknown, field = ''): string[] {
  if (typeof params === 'string') return params && /^(id|markRead)$|Ids?$/.test(field) ? [params] : [];
  if (!isObject(params)) return [];
  return Object.entries(params).flatMap(([name, value]) => findIds(value, Array.isArray(params) ? field : name));
}

/** Lets the reads know that are on their way, and those that begin before the command is answered. */
export function noteCommand<Answer>(params: unknown, answer: Promise<Answer>): Promise<Answer> {
  const isTaken = answer.then(
    () => true,
    () => false,
  );
  const command = { ids: findIds(params), isTaken: waitAtMost(PATIENCE, isTaken) };
  const forget = () => void commands.delete(command);
  [commands, ...reads].forEach(known => known.add(command));
  void command.isTaken.then(forget);
  return answer.finally(forget);
}

/**
 * What was asked for before a step of the member's and comes after it tells how things were before, and would undo the
 * step on the screen. An answer that names what a command has changed meanwhile is therefore asked for anew, once the
 * command is answered. `getContent` gives what an answer tells, as data.
 */
export async function askAnew<Answer>(
  ask: () => Promise<Answer>,
  getContent: (answer: Answer) => object,
): Promise<Answer> {
  const meanwhile = new Set(commands);
  reads.add(meanwhile);
  const answer = await ask().finally(() => reads.delete(meanwhile));
  const content = meanwhile.size > 0 ? JSON.stringify(getContent(answer)) : '';
  const concerned = [...meanwhile].filter(({ ids }) => ids.some(id => content.includes(JSON.stringify(id))));
  if (concerned.length === 0) return answer;
  // What has failed has changed nothing.
  const isOutdated = (await Promise.all(concerned.map(({ isTaken }) => isTaken))).includes(true);
  return isOutdated ? askAnew(ask, getContent) : answer;
}
