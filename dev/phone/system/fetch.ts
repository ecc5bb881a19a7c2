import { SharedObject } from './expoObjects';
import type { Network } from './network';

type Answer = Awaited<ReturnType<Network['ask']>>;
type Options = { method: string; headers: [string, string][] };

/** What comes back, for the app to read. */
class NativeResponse extends SharedObject {
  answer?: Answer;
  get status() {
    return this.answer?.response.status;
  }
  get statusText() {
    return this.answer?.response.statusText;
  }
  get url() {
    return this.answer?.response.url;
  }
  get redirected() {
    return this.answer?.response.redirected;
  }
  get _rawHeaders() {
    return [...(this.answer?.response.headers ?? [])];
  }
  async text() {
    return this.answer?.text;
  }
}

/** The native half of the phones' `fetch`, which is Expo's own. React Native's other requests go another way. */
export const createFetch = (network: Network) => ({
  NativeResponse,
  NativeRequest: class extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: Options, body: Uint8Array<ArrayBuffer> | null) {
      this.response.answer = await network.ask(this, url, { method, headers: Object.fromEntries(headers), body });
    }
    cancel() {
      network.abort(this);
    }
  },
});
