import { appleSignIn } from '@/platform/appleSignIn/appleSignIn';
import { attribution } from '@/platform/attribution/attribution';
import { back } from '@/platform/back/back';
import { device } from '@/platform/device/device';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { dialogs } from '@/platform/dialogs/dialogs';
import { createChatClient } from '@/platform/hostedChat/hostedChat';
import { keyboard } from '@/platform/keyboard/keyboard';
import { localFiles } from '@/platform/localFiles/localFiles';
import { deviceLocation } from '@/platform/location/location';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { deviceNetwork } from '@/platform/network/network';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';
import { deviceScreen } from '@/platform/screen/screen';
import { sharing } from '@/platform/sharing/sharing';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { sound } from '@/platform/sound/sound';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { updates } from '@/platform/updates/updates';

/** A phone without an app on it: what the app finds there, for tests to use by itself. */
export const platform = {
  appleSignIn,
  attribution,
  back,
  createChatClient,
  device,
  deviceLocation,
  deviceNetwork,
  deviceScreen,
  deviceStore,
  dialogs,
  keyboard,
  localFiles,
  mediaPicker,
  permissions,
  push,
  sharing,
  socialNetwork,
  sound,
  systemLinks,
  updates,
};

export type Platform = typeof platform;
