import type { createAlerts } from './alerts';
import type { Network } from './network';
import type { PhoneState } from './phoneState';
import type { Device } from '../devices';

type Answer<Value = void> = (error: null, value: Value) => void;

type Options = {
  state: PhoneState;
  isIOS: boolean;
  device: Device;
  network: Network;
  dialogs: ReturnType<typeof createAlerts>;
  uiManager: object;
  reportException: (error: unknown) => void;
};

/** React Native's own modules and those of its community's packages: what the system says and does. */
export function createReactNativeModules({
  state,
  isIOS,
  device,
  network,
  dialogs,
  uiManager,
  reportException,
}: Options) {
  const { texts } = state;
  const { size, insets } = device;
  const deviceWindow = { ...size, scale: 3, fontScale: 1, densityDpi: 460 };
  // Animations that the system runs are over at once. Some begin anew without end, so nobody waits for them.
  const animations = {
    startAnimatingNode: (
      _id: number,
      _node: number,
      { toValue }: { toValue?: number },
      end: (result: object) => void,
    ) => void setTimeout(end, 20, { finished: true, value: toValue }),
  };
  const links = { getInitialURL: async () => state.link, canOpenURL: async () => true, openURL: async () => true };
  const pickedTime = { utcOffset: 0 };

  return {
    PlatformConstants: {
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(isIOS
        ? { osVersion: '26.0', systemName: 'iOS', interfaceIdiom: 'phone' }
        : { Version: 35, Release: '15', Model: 'Phone', Brand: 'brand', Manufacturer: 'maker' }),
    },
    DeviceInfo: {
      Dimensions: {
        window: deviceWindow,
        screen: deviceWindow,
      },
    },
    SourceCode: { scriptURL: 'file://index.bundle' },
    I18nManager: {
      isRTL: false,
      doLeftAndRightSwapInRTL: true,
      localeIdentifier: state.locales[0]?.replace('-', '_'),
    },
    StatusBarManager: { HEIGHT: insets.top },
    RNCSafeAreaContext: { initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } },
    Appearance: { getColorScheme: () => 'light' },
    AppState: {
      initialAppState: 'active',
      getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
    },

    ExceptionsManager: { reportException },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        setTimeout(run, 1, { didTimeout: false, timeRemaining: () => 10 }),
      cancelIdleCallback: clearTimeout,
    },
    NativeDOMCxx: {
      ...uiManager,
      getChildNodes: () => [],
      isConnected: () => true,
      getRootNode: () => null,
      getParentNode: () => null,
    },

    Networking: isIOS ? network.iPhone : network.android,
    WebSocketModule: network.webSockets,
    LinkingManager: links,
    IntentAndroid: links,
    ShareModule: { share: async () => ({ action: 'sharedAction' }) },
    ActionSheetManager: {
      showShareActionSheetWithOptions: (
        _content: object,
        _fail: unknown,
        answer: (done: boolean, way: string) => void,
      ) => answer(true, 'message'),
    },
    AlertManager: dialogs.iPhone,
    DialogManagerAndroid: {
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
      ...dialogs.android,
    },

    PlatformLocalStorage: {
      multiGet: (keys: string[], answer: Answer<[string, string | null][]>) =>
        answer(
          null,
          keys.map(key => [key, texts.get(key) ?? null]),
        ),
      multiSet(pairs: [string, string][], answer: Answer<void>) {
        pairs.forEach(([key, text]) => texts.set(key, text));
        answer(null);
      },
      multiRemove(keys: string[], answer: Answer<void>) {
        keys.forEach(key => texts.delete(key));
        answer(null);
      },
      getAllKeys: (answer: Answer<string[]>) => answer(null, [...texts.keys()]),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNCDatePicker: {
      open: async ({ value }: { value: number }) => ({ action: 'dateSetAction', timestamp: value, ...pickedTime }),
    },
    RNCTimePicker: {
      open: async ({ value }: { value: number }) => ({ action: 'timeSetAction', timestamp: value, ...pickedTime }),
    },
  };
}
