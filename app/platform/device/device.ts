import { appVersion } from './appVersion';
import type { Device } from './types';

const ID_KEY = 'deviceId';

function findUniqueId() {
  const tab = typeof window === 'undefined' ? undefined : window.sessionStorage;
  const id = tab?.getItem(ID_KEY) ?? Math.random().toString(16).slice(2).padEnd(16, '0').slice(0, 16);
  try {
    tab?.setItem(ID_KEY, id);
  } catch {
    // A full tab has another one after a reload.
  }
  return id;
}

const getLocales = () => (typeof navigator === 'undefined' ? ['en-US'] : [...navigator.languages]);

let uniqueId: string | undefined;
let wantsAwake = false;
let lock: WakeLockSentinel | undefined;

/** The browser lets go of the lock whenever the page is hidden. */
async function holdAwake() {
  if (!wantsAwake || lock || !('wakeLock' in navigator) || document.visibilityState !== 'visible') return;
  lock = await navigator.wakeLock.request('screen').catch(() => undefined);
  lock?.addEventListener('release', () => (lock = undefined));
  if (!wantsAwake) await lock?.release();
}

export const device: Device = {
  system: 'android',
  getUniqueId: () => (uniqueId ??= findUniqueId()),
  getModel: () => 'Browser',
  getBrand: () => 'Web',
  getHardwareId: () => 'browser',
  getSystemName: () => 'Android',
  getSystemVersion: () => '15',
  getAppVersion: () => appVersion,
  hasNotch: () => false,
  getStatusBarHeight: () => 0,
  getLocale: () => (getLocales()[0] ?? 'en-US').replace(/-/g, '_'),
  getLocales,
  keepAwake: () => {
    wantsAwake = true;
    document.addEventListener('visibilitychange', holdAwake);
    void holdAwake();
  },
  allowSleep: () => {
    wantsAwake = false;
    document.removeEventListener('visibilitychange', holdAwake);
    void lock?.release();
  },
};
