import { merge } from '@/core/collections';
import { createDependencies } from '@/store/dependencies';
import { makeStore } from '@/store/makeStore';

const named = (make: (name: string) => unknown) => new Proxy({}, { get: (_, name) => make(String(name)) });

/**
 * For tests: a store with some state loaded, whose requests are answered with the bodies in `answers`, by name as in
 * "groups.join". An error there is what the request fails with; one without an answer is refused. A promise answers late.
 */
export function makeAnsweringStore(loaded: object = {}, answers: Record<string, object> = {}) {
  const requests: [name: string, params: unknown][] = [];
  const table = named(domain =>
    named(method => async (params: unknown) => {
      const name = `${domain}.${method}`;
      requests.push([name, params]);
      const body = await (answers[name] ?? new Error(`${name} is refused`));
      if (body instanceof Error) throw body;
      return { data: body };
    }),
  );
  const dependencies = { ...createDependencies(), apiCommands: table, apiQueries: table };
  const store = makeStore({ initialState: merge({}, makeStore().getState(), loaded), dependencies });
  return { store, requests };
}
