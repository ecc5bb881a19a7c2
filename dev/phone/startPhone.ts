import { readdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { ReactElement } from 'react';

import type { navigationService } from '@/shell/navigation';
import type { RouteName } from '@/shell/navigation/routeParams';

import type { Drawings } from './BareApp';
import { devices } from './devices';
import { createEngine } from './engine';
import { createHands } from './hands';
import { createLayout } from './layOut';
import type { Platform } from './platform';
import { createScheduler } from './scheduler';
import { createScreen } from './screen';
import { createAlerts } from './system/alerts';
import { createExpo } from './system/expoModules';
import { createGestures } from './system/gestures';
import { createModuleRegistry } from './system/nativeModules';
import { createNetwork } from './system/network';
import { createPhoneState, type PhoneState } from './system/phoneState';
import { createReactNativeModules } from './system/reactNativeModules';
import { createServiceModules } from './system/serviceModules';
import { createTimers } from './timers';

export type PhoneSystem = keyof typeof devices;
const APP_KEY = 'VardumMobile';
const ROOT_TAG = 1;
/** Milliseconds. A busy machine takes its time, but some screens never stop moving. */
const PATIENCE = 60_000;
const LONGEST_MOVE = 10_000;

/** What `npm run bundle:phones` has built. */
export function findBundle(system: PhoneSystem) {
  const folder = path.join('dist/phones/_expo/static/js', system);
  const file = readdirSync(folder).find(name => name.endsWith('.js'));
  if (!file) throw new Error(`No bundle in ${folder}`);
  return path.join(folder, file);
}

/** Calls that tell nothing of what the app wants from the phone. */
const isNoise = (name: string) =>
  /^(Native|RNGesture|Networking|PlatformLocal|ExpoCrypto|ExpoImage)|\.(addListener|removeListeners)$/.test(name);

const nothing = () => {};

/** For animations, which run on a thread of their own: here, nothing runs there. */
const createSilence = (own: Record<string, unknown>) =>
  new Proxy(own, {
    get: (_, key) => {
      if (key in own) return own[String(key)];
      if (key === 'then') return undefined;
      return String(key).startsWith('create') ? (value: unknown) => ({ value }) : nothing;
    },
  });

/** What an animation moves stays at what it began with. */
const keep = (value: unknown) => Object.defineProperty({}, 'getSync', { get: () => () => value, set: nothing });

type Options = Partial<PhoneState> & {
  system: PhoneSystem;
  backendUrl: string;
  /** The demo member who is signed in; without one, the app starts as it does for a visitor. */
  as?: string;
  /** No app starts: `platform` and `draw` serve to try what the phone offers. */
  isBare?: boolean;
};

/** Runs the app's own bundle for one system, with a stand-in for all that is native. */
export async function startPhone({ system, backendUrl, as, isBare, ...settings }: Options) {
  const isIOS = system === 'ios';
  const state = { ...createPhoneState(), ...settings };
  const complaints: string[] = [];
  const asked: [name: string, ...args: unknown[]][] = [];
  const callable: Record<
    string,
    () => { emit(name: string, detail: unknown): void; runApplication(...args: unknown[]): void }
  > = {};

  let isOn = true;
  const known = new Set<unknown>();
  function complain(error: unknown) {
    if (known.has(error)) return;
    known.add(error);
    const { stack, message } = Object(error) as Partial<Error>;
    complaints.push(stack ?? message ?? String(error));
  }
  /** What the app's own code throws when the phone calls it is an uncaught error. */
  function callApp(run: () => unknown) {
    if (!isOn) return undefined;
    try {
      return run();
    } catch (error) {
      complain(error);
    }
  }
  const guard =
    <Args extends unknown[]>(run: (...args: Args) => unknown) =>
    (...args: Args) =>
      callApp(() => run(...args));

  const note = (name: string, args: unknown[]) => void (isNoise(name) || asked.push([name, ...args]));
  const engine = createEngine(findBundle(system), { isIOS });
  const raise = (name: string, detail?: unknown) =>
    callApp(() => callable.RCTDeviceEventEmitter?.().emit(name, engine.bringIn(detail)));

  const timers = createTimers(callApp);
  const device = devices[system];
  const layOut = await createLayout({ ...device.size, insets: device.insets });
  const screen = createScreen({ layOut, device, isIOS, note, callApp });
  const network = createNetwork(raise, backendUrl, state.files);
  const dialogs = createAlerts();
  const gestures = createGestures();
  const { uiManager } = screen;
  const getModule = createModuleRegistry({
    modules: {
      ...createReactNativeModules({ state, isIOS, device, network, dialogs, uiManager, reportException: complain }),
      ...createServiceModules({ state, isIOS, raise }),
      RNGestureHandlerModule: gestures.module,
    },
    answers: state.answers,
    engine,
    note,
    callApp,
  });

  const { context } = engine;
  Object.assign(context, {
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: nothing },
    nativeLoggingHook: nothing, // errors come another way, with their stacks
    // What a phone still waits for keeps nobody else from ending.
    setTimeout: timers.start,
    setInterval: (run: () => void, time?: number, ...args: []) => setInterval(guard(run), time, ...args).unref(),
    setImmediate: (run: () => void, ...args: []) => setImmediate(guard(run), ...args),
    requestAnimationFrame: (run: (time: number) => void) =>
      setTimeout(
        guard(() => run(performance.now())),
        16,
      ),
    queueMicrotask: (run: () => void) => queueMicrotask(guard(run)),
    clearTimeout: timers.stop,
    clearInterval,
    clearImmediate,
    cancelAnimationFrame: clearTimeout,
    TextEncoder,
    atob,
    btoa,
    performance: { now: () => performance.now(), mark: nothing, measure: nothing },
    nativePerformanceNow: () => performance.now(),
    location: { search: isBare ? '?bare' : as ? `?as=${as}` : '' },

    expo: createExpo({ state, network, engine, note }),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$inExceptionHandler: () => false,
    RN$notifyOfFatalException: nothing,
    RN$registerCallableModule: (name: string, get: (typeof callable)[string]) => void (callable[name] = get),
    RN$handleException: (error: unknown) => {
      complain(error);
      return true;
    },
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? getModule(name) : undefined) }),
    nativeFabricUIManager: uiManager,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({ AccessibilityEventTypes: { typeViewFocused: 8 } }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    nativeRuntimeScheduler: createScheduler(callApp),
    __RUNTIME_KIND: 1,
    _WORKLET: false,
    __workletsModuleProxy: createSilence({
      createShareable: (_thread: number, { value }: { value: unknown }) => keep(value),
    }),
    __reanimatedModuleProxy: createSilence({ registerEventHandler: () => 1, getStaticFeatureFlag: () => false }),
  });
  for (const name of ['global', 'self', 'window']) context[name] = engine.globalThis;

  const openScreens = () =>
    callable.AppRegistry?.().runApplication(APP_KEY, { rootTag: ROOT_TAG, initialProps: {}, fabric: true });
  callApp(() => {
    engine.run();
    openScreens();
  });

  /** Until nothing is on its way any more. It looks twice: what a step sets off starts only after it. */
  async function rest() {
    const end = performance.now() + LONGEST_MOVE;
    const isMoving = () => network.isBusy() || timers.isBusy() || screen.getRest() < 25;
    let calmLooks = 0;
    while (calmLooks < 2 && performance.now() < end) {
      await pause(10);
      calmLooks = isMoving() ? 0 : calmLooks + 1;
    }
  }

  const app = context as PublishedApp;
  const close = () => app.navigationService?.goBack();
  function swipeBack() {
    if (gestures.canSwipe(screen.getViews())) close();
  }
  const hands = createHands({
    device,
    screen,
    alerts: dialogs.alerts,
    isIOS,
    raise,
    swipeBack,
    rest,
    inRealTime: timers.inRealTime,
  });

  async function waitUntil(isSo: () => unknown, what = String(isSo)) {
    const end = performance.now() + PATIENCE;
    while (!isSo()) {
      if (performance.now() > end) throw new Error([`In vain: ${what}`, ...complaints].join('\n'));
      await pause(10);
    }
  }

  return {
    ...hands,
    state,
    /** What would be a red screen, a crash or a line in the phone's error log, with its places in the source. */
    complaints,
    /** What the app has asked of the phone, oldest first: ["Module.method", ...arguments]. */
    asked,
    alerts: dialogs.alerts,
    /** An event of the system: "appStateDidChange" {app_state}, "url" {url} ... */
    raise,
    screen,
    waitUntil,
    /** Until something of that test id, name or text is on show. */
    waitFor: (what: string) => waitUntil(() => hands.isShown(what), `"${what}" on show`),
    rest,

    /** Of a bare phone. */
    getPlatform: async () => {
      await waitUntil(() => app.platform);
      return app.platform as Platform;
    },
    draw<Name extends keyof Drawings>(name: Name, props: Parameters<Drawings[Name]>[0]) {
      const drawing = app.drawings?.[name] as ((given: typeof props) => ReactElement) | undefined;
      if (drawing) app.draw?.(drawing(props));
    },

    /** The screens that can be opened from anywhere. */
    getRoutes: () => app.routes ?? [],
    getPlace: () => app.navigationService?.getCurrentRouteName(),
    open: (name: RouteName, params?: object) => app.navigationService?.openAnyRoute(name, params),
    close,

    /** Android may end only the screens, as when its language has changed, and start new ones in the same app. */
    async reopen() {
      raise('appStateDidChange', { app_state: 'background' });
      await rest();
      callApp(() => context.RN$stopSurface(ROOT_TAG));
      await rest();
      raise('appStateDidChange', { app_state: 'active' });
      callApp(openScreens);
    },

    /** Ends all that the app still does. */
    switchOff() {
      isOn = false;
      network.close();
    },
  };
}

/** What the root in `App.tsx` publishes. */
type PublishedApp = {
  routes?: RouteName[];
  navigationService?: typeof navigationService;
  platform?: Platform;
  drawings?: Drawings;
  draw?: (drawing: ReactElement) => void;
};

export type Phone = Awaited<ReturnType<typeof startPhone>>;
