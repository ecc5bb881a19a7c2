import { AppRegistry } from 'react-native';

import { attribution } from '@/platform/attribution/attribution';
import { back } from '@/platform/back/back';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { dialogs } from '@/platform/dialogs/dialogs';
import { createChatClient } from '@/platform/hostedChat/hostedChat';
import { keyboard } from '@/platform/keyboard/keyboard';
import { localFiles } from '@/platform/localFiles/localFiles';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { deviceNetwork } from '@/platform/network/network';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';
import { sharing } from '@/platform/sharing/sharing';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import type { WebPageHandle } from '@/platform/webView/types';
import { WebPage } from '@/platform/webView/webView';

const log: unknown[] = [];

function showWebPage(html: string) {
  const rootTag = document.body.appendChild(document.createElement('div'));
  return new Promise<WebPageHandle>(resolve => {
    const takePage = (page: WebPageHandle | null) => {
      if (page) resolve(page);
    };
    const Page = () => <WebPage ref={takePage} source={{ html }} onMessage={text => log.push(text)} />;
    AppRegistry.registerComponent('page', () => Page);
    AppRegistry.runApplication('page', { rootTag });
  });
}

/** The browser's phone without an app on it. */
const phone = {
  attribution,
  back,
  createChatClient,
  deviceNetwork,
  deviceStore,
  dialogs,
  keyboard,
  localFiles,
  mediaPicker,
  permissions,
  push,
  sharing,
  showWebPage,
  socialNetwork,
  systemLinks,
  /** What has happened, for the tests to read. */
  log,
};

declare global {
  interface Window {
    phone: typeof phone;
  }
}

window.phone = phone;
