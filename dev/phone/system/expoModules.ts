import { randomUUID, webcrypto } from 'node:crypto';

import { EventEmitter, SharedObject } from './expoObjects';
import { createFetch } from './fetch';
import type { Network } from './network';
import { failure, type PhoneState } from './phoneState';
import type { Engine } from '../engine';

class Player extends SharedObject {
  play() {}
  pause() {}
  replace() {}
  replay() {}
  remove() {}
  seekTo() {}
  async replaceAsync() {}
}

const fileTypes: Record<string, string> = { jpg: 'image/jpeg', png: 'image/png', gif: 'image/gif', mp4: 'video/mp4' };

/** Folders are there as long as a file lies in them. */
function createFileSystem({ files }: PhoneState) {
  class Place extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  return {
    cacheDirectory: 'file:///data/user/0/org.example.vardum/cache/',
    FileSystemFile: class extends Place {
      get type() {
        return fileTypes[this.uri.split('.').at(-1) ?? ''] ?? '';
      }
      get lastModified() {
        return files.get(this.uri)?.lastModified ?? Date.now();
      }
      delete() {
        files.delete(this.uri);
      }
    },
    FileSystemDirectory: class extends Place {
      get exists() {
        return this.listAsRecords().length > 0;
      }
      listAsRecords() {
        const uris = [...files.keys()].filter(uri => uri.startsWith(`${this.uri.replace(/\/$/, '')}/`));
        return uris.map(uri => ({ isDirectory: false, uri }));
      }
    },
  };
}

/** It gives a position only after somebody has asked for the permission, and never does so itself. */
function createLocation(state: PhoneState) {
  let isAsked = false;
  return {
    async requestForegroundPermissionsAsync() {
      isAsked = true;
      return { status: state.permission };
    },
    async getCurrentPositionAsync() {
      if (!isAsked || state.permission !== 'granted') throw failure('ERR_NO_PERMISSIONS', 'Not authorized');
      return { coords: { latitude: 52.5, longitude: 13.4 }, timestamp: 0 };
    },
  };
}

function createOwnModules(state: PhoneState, network: Network): Record<string, object> {
  const { locales, secrets } = state;
  return {
    ExponentConstants: {
      executionEnvironment: 'bare',
      statusBarHeight: 24,
      manifest: JSON.stringify({ name: 'App', slug: 'app', version: '1.0.0', extra: {} }),
    },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, runtimeVersion: '1', initialContext: {} },
    ExpoLocalization: {
      getLocales: () =>
        locales.map(languageTag => {
          const [languageCode = '', regionCode = null] = languageTag.split('-');
          const textDirection = ['he', 'ar', 'fa', 'ur'].includes(languageCode) ? 'rtl' : 'ltr';
          return { languageTag, languageCode, regionCode, textDirection };
        }),
      getCalendars: () => [{ timeZone: 'Europe/Berlin' }],
    },
    ExpoSecureStore: {
      AFTER_FIRST_UNLOCK: 0,
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoCrypto: {
      getRandomValues: ({ buffer, byteOffset, byteLength }: Uint8Array<ArrayBuffer>) =>
        void webcrypto.getRandomValues(new Uint8Array(buffer, byteOffset, byteLength)),
      randomUUID,
    },
    ExpoFetchModule: createFetch(network),
    ExpoVideo: { VideoPlayer: Player },
    ExpoAudio: { AudioPlayer: Player },
    FileSystem: createFileSystem(state),
    ExpoLocation: createLocation(state),
    ExpoAppleAuthentication: {
      async requestAsync() {
        throw failure('ERR_REQUEST_CANCELED', 'The user canceled the authorization attempt');
      },
    },
  };
}

/** These are asked whether they have something: what isn't listed, they lack. */
const complete = new Set(['ExponentConstants', 'ExpoUpdates']);

type Options = {
  state: PhoneState;
  network: Network;
  engine: Engine;
  note: (name: string, args: unknown[]) => void;
};

/** What Expo's native half puts into the engine. A function that nobody answers for promises nothing, a class is empty. */
export function createExpo({ state, network, engine: { bringIn }, note }: Options) {
  const ownModules = createOwnModules(state, network);

  function open(name: string) {
    const own = Object.assign(new EventEmitter(), ownModules[name]) as unknown as Record<string, unknown>;
    const find = (key: string) => {
      const value = state.answers[name]?.[key] ?? own[key];
      if (value !== undefined || complete.has(name)) return value;
      if (!/^[A-Z]/.test(key)) return () => Promise.resolve(null);
      return (own[key] = class extends SharedObject {});
    };
    return new Proxy(own, {
      get(_, key) {
        if (typeof key !== 'string' || key === 'then') return undefined;
        const value = find(key);
        if (typeof value !== 'function' || /^[A-Z]/.test(key) || key in EventEmitter.prototype) return value;
        return (...args: unknown[]) => {
          note(`${name}.${key}`, args);
          return bringIn(value(...args));
        };
      },
    });
  }

  const opened = new Map<string, object>();
  const modules = new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string' || name === 'NativeModulesProxy') return undefined;
        if (!opened.has(name)) opened.set(name, open(name));
        return opened.get(name);
      },
    },
  );
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    modules,
    getViewConfig: () => null,
    uuidv4: randomUUID,
  };
}
