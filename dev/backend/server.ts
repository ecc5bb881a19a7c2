import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as delay } from 'node:timers/promises';

import { createChatConnections } from './chat/connections';
import { describeChatUser, fillChat } from './chat/conversations';
import { createChatRoutes } from './chat/routes';
import { createDevices, type RaisedEvent } from './device/devices';
import { Refusal, Reply, type BackendRequest, type Method, type Route } from './route';
import { routes } from './routes';
import { createWorld } from './world';

/** What a test or a developer asks the backend to do wrong: the next `times` requests to a path are slow or refused. */
export type Trouble = {
  method?: Method;
  /** The beginning of the path. */
  path: string;
  status?: number;
  body?: unknown;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** Does what is asked, but the answer gets lost on its way. */
  lose?: boolean;
  /** Milliseconds until it arrives, in place of the general latency. */
  delay?: number;
  /** Milliseconds that the answer then takes: it tells what was true when it left. */
  wayBack?: number;
  times?: number;
};

const corsHeaders = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, authorization',
  'access-control-allow-methods': '*',
  'access-control-expose-headers': '*',
};

const compile = ([method, path, answer]: Route) => ({
  method,
  pattern: new RegExp(`^${path.replace(/\/$/, '').replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`),
  answer,
});

const appRoutes = routes.map(compile);

const asJson = (status: number, body: unknown) =>
  new Reply(JSON.stringify(body ?? {}), { 'content-type': 'application/json' }, status);

/** JSON as the value it tells, a form with files as a record of its fields, anything else as text. */
async function readBody(request: http.IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) {
    const form: unknown = await new Response(Uint8Array.from(bytes), { headers: { 'content-type': type } }).formData();
    // React Native's types, which hold here too, know no form that can be gone through.
    return Object.fromEntries(form as Iterable<[string, string | File]>);
  }
  const text = bytes.toString();
  return type.includes('json') && text ? JSON.parse(text) : text || undefined;
}

/** Each request takes up to so many milliseconds, there and back, as on a slow network. */
const latency = Number(process.env.LATENCY ?? 0);

async function travel(time: number) {
  if (time) await delay(time, undefined, { ref: false });
}

/** Starts a backend with a world of its own. Port 0 takes any free one. */
export async function startBackend(port = 0) {
  const world = createWorld();
  const chat = createChatConnections(id => describeChatUser(world, id));
  fillChat(chat.chat);
  const devices = createDevices();
  const outsideRoutes = [...createChatRoutes(chat), ...devices.routes].map(compile);
  const received: BackendRequest[] = [];
  const troubles: Trouble[] = [];

  const calm = () => void (troubles.length = 0);

  function takeTrouble({ method, path }: BackendRequest): Trouble | undefined {
    const trouble = troubles.find(each => path.startsWith(each.path) && (each.method ?? method) === method);
    if (trouble && trouble.times !== undefined) {
      trouble.times -= 1;
      if (trouble.times < 1) troubles.splice(troubles.indexOf(trouble), 1);
    }
    return trouble;
  }

  const controls: Record<string, (body: never) => unknown> = {
    '/control/trouble': (trouble: Trouble) => void troubles.push(trouble),
    '/control/calm': calm,
    '/control/received': () => received,
    '/control/device-calls': () => devices.calls,
    '/control/raise': ({ event, detail }: RaisedEvent) => devices.raise(event, detail),
    '/control/say': (message: Parameters<typeof chat.chat.say>[0]) => chat.chat.say(message),
  };

  const server = http.createServer(async (incoming, response) => {
    const send = ({ status, headers, body }: Reply) =>
      response.writeHead(status, { ...corsHeaders, ...headers }).end(body);
    const answer = (status: number, body: unknown) => send(asJson(status, body));

    const url = new URL(incoming.url ?? '/', 'http://backend');
    if (incoming.method === 'OPTIONS') return response.writeHead(204, corsHeaders).end();
    if (url.pathname === '/device/events') {
      response.writeHead(200, { ...corsHeaders, 'content-type': 'text/event-stream', 'cache-control': 'no-cache' });
      return devices.listen(response);
    }

    try {
      const body = await readBody(incoming);
      const control = controls[url.pathname];
      if (control) return answer(200, control(body as never));

      const request: BackendRequest = {
        method: incoming.method as Method,
        path: url.pathname,
        params: {},
        query: Object.fromEntries(url.searchParams),
        headers: incoming.headers as BackendRequest['headers'],
        body,
      };
      const matchesPath = (route: ReturnType<typeof compile>) =>
        route.method === request.method && route.pattern.test(url.pathname);
      const outsideRoute = outsideRoutes.find(matchesPath);
      // Pictures come and go with the screens and tell tests nothing.
      if (!outsideRoute && !url.pathname.startsWith('/images/')) received.push(request);

      const trouble = takeTrouble(request);
      // What stands in for the phone's own services is at hand.
      const longestWay = url.pathname.startsWith('/device/') ? 0 : latency / 2;
      await travel(trouble?.delay ?? Math.random() * longestWay);
      if (trouble?.drop) return incoming.socket.destroy();
      if (trouble?.status) return answer(trouble.status, trouble.body);

      const route = outsideRoute ?? appRoutes.find(matchesPath);
      if (!route) return answer(404, { error: { message: `no route for ${request.method} ${url.pathname}` } });

      const values = url.pathname.match(route.pattern)?.groups ?? {};
      for (const [name, value] of Object.entries(values)) request.params[name] = decodeURIComponent(value);
      const answered = await route.answer(request, world, chat.chat);
      // Of a connection that is closed without a word, the browser itself makes a second attempt.
      if (trouble?.lose) return answer(504, {});
      const reply = answered instanceof Reply ? answered : asJson(200, answered);
      await travel(trouble?.wayBack ?? Math.random() * longestWay);
      return send(reply);
    } catch (error) {
      if (error instanceof Refusal) return answer(error.status, { error: { code: error.code, message: error.reason } });
      console.error(error);
      return answer(500, { error: { message: String(error) } });
    }
  });

  server.on('upgrade', chat.accept);
  await new Promise<void>(resolve => server.listen(port, resolve));

  return {
    port: (server.address() as AddressInfo).port,
    world,
    /** Every request to the app's own interfaces since the start, oldest first. */
    received,
    /** What the app told services that have no form in a browser: push, analytics, recording ... */
    deviceCalls: devices.calls,
    /** Makes something happen on the phone: a push arrives or is opened, a link is opened. */
    raise: devices.raise,
    setInstallLink: devices.setInstallLink,
    chat: chat.chat,
    /** Cuts the chat's connections, as a lost network does. */
    breakChat: chat.breakOff,
    trouble: (trouble: Trouble) => void troubles.push(trouble),
    /** Forgets all troubles. */
    calm,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
        chat.breakOff();
      }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
