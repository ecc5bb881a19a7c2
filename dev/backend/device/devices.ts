import type { ServerResponse } from 'node:http';

import type { standInEvents } from '@/platform/standIn/standIn';

import { appleAccounts, socialAccounts } from './accounts';
import type { BackendRequest, Route } from '../route';

export type RaisedEvent = { event: keyof typeof standInEvents; detail?: unknown };

/** One call of the app to a service of the device that has no form in a browser. */
export type DeviceCall = { service: string; operation: string; arguments: unknown[] };

/** The browsers that run the app as phones, and the outside services of those phones. */
export function createDevices() {
  const streams = new Set<ServerResponse>();
  const calls: DeviceCall[] = [];
  let held: RaisedEvent[] = [];
  let installLink: Record<string, unknown> = {};

  const answers: Record<string, () => unknown> = {
    'socialNetwork/logIn': () => socialAccounts,
    'appleSignIn/logIn': () => appleAccounts,
    'attribution/getFirstReferringParams': () => installLink,
  };

  const write = (stream: ServerResponse, { event, detail = {} }: RaisedEvent) =>
    stream.write(`event: ${event}\ndata: ${JSON.stringify(detail)}\n\n`);

  /** Makes something happen on every phone; without one it waits for the next that starts. */
  function raise(event: RaisedEvent['event'], detail?: unknown) {
    if (streams.size === 0) held.push({ event, detail });
    streams.forEach(stream => write(stream, { event, detail }));
  }

  function record({ params: { service = '', operation = '' }, body }: BackendRequest) {
    calls.push({ service, operation, arguments: Array.isArray(body) ? body : [body] });
    return answers[`${service}/${operation}`]?.();
  }

  return {
    calls,
    raise,
    /** The link that new installs come from. */
    setInstallLink(params: Record<string, unknown>) {
      installLink = params;
    },
    listen(stream: ServerResponse) {
      streams.add(stream);
      stream.on('close', () => streams.delete(stream));
      const waiting = held;
      held = [];
      for (const event of waiting) write(stream, event);
    },
    routes: [['POST', '/device/:service/:operation', record]] satisfies Route[],
  };
}
