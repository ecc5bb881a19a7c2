import type { ComponentType } from 'react';
import { AppRegistry, View } from 'react-native';

import { attribution } from '@/platform/attribution/attribution';
import { back } from '@/platform/back/back';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { dialogs } from '@/platform/dialogs/dialogs';
import { createChatClient } from '@/platform/hostedChat/hostedChat';
import { keyboard } from '@/platform/keyboard/keyboard';
import { localFiles } from '@/platform/localFiles/localFiles';
import { DeviceMap } from '@/platform/map/map';
import type { MapProps } from '@/platform/map/types';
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

/** Draws below what the page shows already. */
function draw(Drawing: ComponentType) {
  AppRegistry.registerComponent('drawing', () => Drawing);
  AppRegistry.runApplication('drawing', { rootTag: document.body.appendChild(document.createElement('div')) });
}

const showWebPage = (html: string) =>
  new Promise<WebPageHandle>(resolve => {
    const takePage = (page: WebPageHandle | null) => {
      if (page) resolve(page);
    };
    draw(() => <WebPage ref={takePage} source={{ html }} onMessage={text => log.push(text)} />);
  });

const berlin = { latitude: 52.5, longitude: 13.4, latitudeDelta: 0.1, longitudeDelta: 0.1 };

/** In a page that is longer than the screen. */
const showMap = (props: Partial<MapProps>) =>
  draw(() => (
    <View style={{ height: 5000 }}>
      <DeviceMap
        testID="map"
        style={{ height: 300 }}
        initialRegion={berlin}
        onPress={() => log.push('pressed')}
        onRegion={() => log.push('moved')}
        {...props}
      />
    </View>
  ));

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
  showMap,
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
