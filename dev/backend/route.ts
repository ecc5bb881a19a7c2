import type { Chat } from './chat/chat';
import type { World } from './world';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export type BackendRequest = {
  method: Method;
  path: string;
  /** Values of the path's ":names". */
  params: Record<string, string>;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  body: unknown;
};

/** One row of the route table: what is answered as JSON with status 200 or as it is, or thrown as a refusal. */
export type Route = [
  method: Method,
  path: string,
  answer: (request: BackendRequest, world: World, chat: Chat) => unknown,
];

/** An answer with a status of its own, the app's error code if it has one, and words for the member. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code?: number,
    readonly reason?: string,
  ) {
    super(`refused with ${status}`);
  }
}

/** An answer that isn't plain JSON, such as a picture, or that needs headers of its own. */
export class Reply {
  constructor(
    readonly body: string | Buffer,
    readonly headers: Record<string, string>,
    readonly status = 200,
  ) {}
}
