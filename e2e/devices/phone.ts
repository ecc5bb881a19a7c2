import { attribution } from '@/platform/attribution/attribution';
import { back } from '@/platform/back/back';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { dialogs } from '@/platform/dialogs/dialogs';
import { createChatClient } from '@/platform/hostedChat/hostedChat';
import { keyboard } from '@/platform/keyboard/keyboard';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { deviceNetwork } from '@/platform/network/network';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';
import { sharing } from '@/platform/sharing/sharing';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { systemLinks } from '@/platform/systemLinks/systemLinks';

/** The browser's phone without an app on it. */
const phone = {
  attribution,
  back,
  createChatClient,
  deviceNetwork,
  deviceStore,
  dialogs,
  keyboard,
  mediaPicker,
  permissions,
  push,
  sharing,
  socialNetwork,
  systemLinks,
  /** What has happened, for the tests to read. */
  log: [] as unknown[],
};

declare global {
  interface Window {
    phone: typeof phone;
  }
}

window.phone = phone;
