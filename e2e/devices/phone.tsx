import type { ComponentType } from 'react';
import { AppRegistry, View } from 'react-native';

import { DeviceMap } from '@/platform/map/map';
import type { MapProps } from '@/platform/map/types';
import type { WebPageHandle } from '@/platform/webView/types';
import { WebPage } from '@/platform/webView/webView';

import { platform } from '../../dev/phone/platform';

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
  ...platform,
  showMap,
  showWebPage,
  /** What has happened, for the tests to read. */
  log,
};

declare global {
  interface Window {
    phone: typeof phone;
  }
}

window.phone = phone;
