import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';

import { DamagedTextError, type DeviceStore } from './types';

const SECRET_NAME = 'deviceStoreSecret';
const SECRET_BYTES = 32;
const NONCE_BYTES = 12;

type TextStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<unknown>;
};

type Settings = {
  /** Any store of texts; it sees only encrypted ones. */
  texts: TextStore & { removeItem(key: string): Promise<unknown> };
  /** The system's secure store. */
  secrets: TextStore;
  randomBytes: (count: number) => Uint8Array;
};

/**
 * Secure stores take small values only, so they hold the secret, and a store of texts holds what it locks. Each text is
 * bound to its key: moved to another key, it doesn't open.
 */
export function createEncryptedStore({ texts, secrets, randomBytes }: Settings): DeviceStore {
  const pending = new Map<string, Promise<unknown>>();
  let secret: Promise<Uint8Array> | undefined;

  async function findSecret() {
    const stored = await secrets.getItem(SECRET_NAME);
    if (stored && stored.length === SECRET_BYTES * 2) return hexToBytes(stored);
    const created = randomBytes(SECRET_BYTES);
    await secrets.setItem(SECRET_NAME, bytesToHex(created));
    return created;
  }

  async function getSecret() {
    secret ??= findSecret();
    try {
      return await secret;
    } catch (error) {
      secret = undefined; // the secure store may answer the next time
      throw error;
    }
  }

  const createLock = (secretBytes: Uint8Array, key: string, nonce: Uint8Array) =>
    gcm(secretBytes, nonce, utf8ToBytes(key));

  function unlock(secretBytes: Uint8Array, key: string, stored: string) {
    try {
      const bytes = hexToBytes(stored);
      const lock = createLock(secretBytes, key, bytes.subarray(0, NONCE_BYTES));
      return bytesToUtf8(lock.decrypt(bytes.subarray(NONCE_BYTES)));
    } catch (cause) {
      throw new DamagedTextError(`The text stored under "${key}" can't be opened`, { cause });
    }
  }

  /** Runs the operations on one key one after another; a failed one doesn't stop the next. */
  function inOrder<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
    const result = (pending.get(key) ?? Promise.resolve()).then(operation, operation);
    const forget = () => {
      if (pending.get(key) === result) pending.delete(key);
    };
    pending.set(key, result);
    result.then(forget, forget);
    return result;
  }

  return {
    get: key =>
      inOrder(key, async () => {
        const stored = await texts.getItem(key);
        return stored === null ? null : unlock(await getSecret(), key, stored);
      }),
    set: (key, text) =>
      inOrder(key, async () => {
        const nonce = randomBytes(NONCE_BYTES);
        const lock = createLock(await getSecret(), key, nonce);
        await texts.setItem(key, bytesToHex(nonce) + bytesToHex(lock.encrypt(utf8ToBytes(text))));
      }),
    remove: key => inOrder(key, async () => void (await texts.removeItem(key))),
  };
}
