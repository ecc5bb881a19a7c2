import { createHeldEvents } from '../heldEvents';

/** What a developer or a test can make happen on the browser's "phone". */
export const standInEvents = {
  pushReceived: createHeldEvents<Record<string, unknown>>(),
  pushOpened: createHeldEvents<Record<string, unknown>>(),
  url: createHeldEvents<string>(),
  linkSession: createHeldEvents<Record<string, unknown>>(),
};

let stream: EventSource | undefined;

/** Opens the stream of raised events; the browser reopens it when it breaks. */
function listenAt(standInUrl: string) {
  if (stream || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${standInUrl}/device/events`);
  for (const [name, events] of Object.entries(standInEvents)) {
    stream.addEventListener(name, ({ data }) => events.emit(JSON.parse(data)));
  }
}

/**
 * The local backend's stand-in of one outside service, for the browser build: it records every call and answers those
 * that have an answer.
 */
export function createStandIn(service: string) {
  let address: string | undefined;

  async function ask<Answer>(operation: string, ...args: unknown[]): Promise<Answer> {
    if (!address) throw new Error(`${service} is unavailable in a browser`);
    const answer = await fetch(`${address}/device/${service}/${operation}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(args),
    });
    return answer.json();
  }

  return {
    connect(standInUrl: string | undefined) {
      address = standInUrl;
      if (standInUrl) listenAt(standInUrl);
    },
    isAvailable: () => address !== undefined,
    ask,
    /** A call whose outcome nobody needs. It settles once recorded, for callers that keep their calls in order. */
    async tell(operation: string, ...args: unknown[]): Promise<void> {
      if (address) await ask(operation, ...args).catch(() => {});
    },
  };
}
