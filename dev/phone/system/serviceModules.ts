import { failure, type PhoneState } from './phoneState';

type Answer = (value?: unknown) => void;
type Options = { state: PhoneState; isIOS: boolean; raise: (event: string, detail: unknown) => void };

/** The modules of all other packages: permissions, photos, pushes, links, and what the makers of services deliver. */
export function createServiceModules({ state, isIOS, raise }: Options) {
  const statusOf = (name: string) => state.permissions[name] ?? state.permission;
  const notifications = async () => ({ status: statusOf('notifications'), settings: {} });
  const cancelPicking = async () => {
    throw failure('E_PICKER_CANCELLED', 'User cancelled image selection');
  };

  return {
    RNDeviceInfo: {
      systemName: isIOS ? 'iOS' : 'Android',
      systemVersion: isIOS ? '26.0' : '15',
      appVersion: '1.0.0',
      buildNumber: '1',
      brand: isIOS ? 'Apple' : 'brand',
      model: 'Phone',
      deviceType: 'Handset',
      deviceId: 'phone',
      uniqueId: 'phone',
      bundleId: 'app',
      appName: 'App',
      isTablet: false,
      getUniqueIdSync: () => 'phone',
      ...state.model,
    },
    RNPermissions: {
      // Android tells only the one who asks that a permission is blocked.
      check: async (name: string) => (!isIOS && statusOf(name) === 'blocked' ? 'denied' : statusOf(name)),
      request: async (name: string) => statusOf(name),
      checkMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, statusOf(name)])),
      requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, statusOf(name)])),
      checkNotifications: notifications,
      requestNotifications: notifications,
    },
    RNCImageCropPicker: { openPicker: cancelPicking, openCamera: cancelPicking, openCropper: cancelPicking },
    Pushwoosh: {
      init(_config: object, answer: Answer) {
        answer();
        if (state.push) ['pushReceived', 'pushOpened'].forEach(name => raise(name, state.push));
      },
      register: (answer: Answer) => answer('push-token'),
      unregister: (answer: Answer) => answer(),
      getPushToken: (answer: Answer) => answer(null),
      getApplicationIconBadgeNumber: (answer: Answer) => answer(0),
      setTags: (_tags: object, answer: Answer) => answer(),
      setUserId: (_id: string, answer: Answer) => answer(),
    },
    RNBranch: {
      INIT_SESSION_START: 'RNBranch.initSessionStart',
      INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
      INIT_SESSION_ERROR: 'RNBranch.initSessionError',
      redeemInitSessionResult: async () => state.linkSession,
      getFirstReferringParams: async () => state.linkSession?.params ?? {},
    },
    FBLoginManager: { logInWithPermissions: async () => ({ isCancelled: true }) },
    FBAccessToken: { getCurrentAccessToken: (answer: Answer) => answer(null) },
    FBAuthenticationToken: { getAuthenticationToken: (answer: Answer) => answer(null) },
  };
}
