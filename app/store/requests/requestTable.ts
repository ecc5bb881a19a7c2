import type { ApiResponse } from './response';

/**
 * One request of a catalogue: from the caller's parameters to the pending answer. What an answer holds is told beside
 * the catalogues; `never` lets it pass for that. The signal breaks the request off, so that it keeps no line busy.
 */
export type Operation<Params> = {
  (params: Params, signal?: AbortSignal): Promise<ApiResponse<never>>;
  /** Whether the answer lists what the member has or writes, though no parameter names them. */
  isOwn?: (params: Params) => boolean;
};

/** A catalogue as the request actions see it: by domain, then by name. */
export type RequestTable = Record<string, Record<string, Operation<never>>>;

export async function sendRequest(
  table: RequestTable,
  domain: string,
  name: string,
  params: unknown,
  signal?: AbortSignal,
) {
  const operation = table[domain]?.[name];
  if (!operation) throw new Error(`There is no request "${domain}.${name}"`);
  // The types of the request actions have matched the parameters with the name.
  return operation(params as never, ...(signal ? [signal] : []));
}
