import { useEffect, useState, type ReactElement } from 'react';
import { View } from 'react-native';

import { DeviceMap, MapMarker } from '@/platform/map/map';
import type { MapProps } from '@/platform/map/types';
import type { WebPageProps } from '@/platform/webView/types';
import { WebPage } from '@/platform/webView/webView';

import { platform } from './platform';

const drawings = {
  map: (props: Partial<MapProps>) => (
    <DeviceMap
      testID="map"
      style={{ height: 300 }}
      initialRegion={{ latitude: 52.5, longitude: 13.4, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
      {...props}>
      <MapMarker point={{ latitude: 52.5, longitude: 13.4 }} testID="marker">
        <View style={{ width: 20, height: 30 }} />
      </MapMarker>
    </DeviceMap>
  ),
  webPage: (props: { html: string; onMessage: (text: string) => void }) => (
    <WebPage testID="webPage" source={{ html: props.html }} onMessage={props.onMessage} />
  ),
  foreignPage: ({ uri, ...props }: { uri: string } & Pick<WebPageProps, 'isPrivate' | 'onState'>) => (
    <WebPage testID="webPage" source={{ uri }} {...props} />
  ),
};

export type Drawings = typeof drawings;

/** No app, but all that the phone offers to one. */
export function BareApp() {
  const [drawing, setDrawing] = useState<ReactElement>();
  useEffect(() => void Object.assign(globalThis, { platform, drawings, draw: setDrawing }), []);
  return drawing;
}
