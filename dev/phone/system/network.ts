import { WebSocket } from 'ws';

import { localBackendUrl } from '@/core/config/settings';

import type { PhoneState } from './phoneState';

type Raise = (event: string, detail: unknown) => void;
type FormPart = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Body = { string?: string; base64?: string; formData?: FormPart[] };
type IPhoneRequest = { method: string; url: string; headers: Record<string, string>; data: Body };

/** The phone's network, on Node's own. `backendUrl` stands behind the address that the build knows. */
export function createNetwork(raise: Raise, backendUrl: string, files: PhoneState['files']) {
  const requests = new Map<unknown, AbortController>();
  const sockets = new Map<number, WebSocket>();
  const toBackend = (url: string) =>
    url
      .replace(localBackendUrl, backendUrl)
      .replace(localBackendUrl.replace('http', 'ws'), backendUrl.replace('http', 'ws'));

  function toForm(parts: FormPart[]) {
    const form = new FormData();
    for (const { fieldName, string = '', uri, name, type } of parts) {
      const file = uri === undefined ? undefined : files.get(uri);
      if (file) form.append(fieldName, new File([new Uint8Array(file)], name ?? '', { type }));
      else if (uri === undefined) form.append(fieldName, string);
      else throw new Error(`Could not retrieve file for uri ${uri}`);
    }
    return form;
  }

  /** Asks the backend for the whole answer. `sender` can call it off meanwhile. */
  async function ask(sender: unknown, url: string, options: RequestInit) {
    const aborter = new AbortController();
    requests.set(sender, aborter);
    try {
      const response = await fetch(toBackend(url), { ...options, signal: aborter.signal });
      return { response, text: await response.text() };
    } finally {
      requests.delete(sender);
    }
  }
  const abort = (sender: unknown) => requests.get(sender)?.abort();

  async function send(id: number, method: string, url: string, headers: Record<string, string>, data: Body = {}) {
    try {
      const form = data.formData && toForm(data.formData);
      const bytes = data.base64 === undefined ? undefined : Buffer.from(data.base64, 'base64');
      const { response, text } = await ask(id, url, {
        method,
        // The phone itself writes the type of a form, with the mark that parts it.
        headers: Object.fromEntries(
          Object.entries(headers).filter(([name]) => !form || name.toLowerCase() !== 'content-type'),
        ),
        body: method === 'GET' || method === 'HEAD' ? undefined : (form ?? bytes ?? data.string),
      });
      raise('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
      raise('didReceiveNetworkData', [id, text]);
      raise('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      if (Object(error).name !== 'AbortError') raise('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  let lastId = 0;

  const android = {
    sendRequest: (method: string, url: string, id: number, headers: [string, string][], data: Body) =>
      void send(id, method, url, Object.fromEntries(headers), data),
    abortRequest: abort,
  };
  const iPhone = {
    sendRequest({ method, url, headers, data }: IPhoneRequest, tellId: (id: number) => void) {
      lastId += 1;
      tellId(lastId);
      void send(lastId, method, url, headers, data);
    },
    abortRequest: abort,
  };

  const webSockets = {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const socket = new WebSocket(toBackend(url), protocols ?? []);
      sockets.set(id, socket);
      socket
        .on('open', () => raise('websocketOpen', { id, protocol: socket.protocol }))
        .on('message', data => raise('websocketMessage', { id, type: 'text', data: String(data) }))
        .on('close', (code, reason) => raise('websocketClosed', { id, code, reason: String(reason) }))
        .on('error', ({ message }) => raise('websocketFailed', { id, message }));
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
  };

  return {
    android,
    iPhone,
    webSockets,
    ask,
    abort,
    isBusy: () => requests.size > 0,
    close() {
      requests.forEach(request => request.abort());
      sockets.forEach(socket => socket.terminate());
    },
  };
}

export type Network = ReturnType<typeof createNetwork>;
