import { useImperativeHandle, useRef, type Ref } from 'react';
import MapView, { Marker } from 'react-native-maps';

import type { MapHandle, MapMarkerProps, MapProps } from './types';

type Props = MapProps & { ref?: Ref<MapHandle> };

export function DeviceMap({ ref, showsPosition, onPress, onRegion, ...props }: Props) {
  const view = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    moveToRegion: (region, duration) => view.current?.animateToRegion(region, duration),
    moveToPoint: (center, duration) => view.current?.animateCamera({ center }, { duration }),
  }));
  return (
    <MapView
      ref={view}
      showsUserLocation={showsPosition}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onPress={({ nativeEvent }) => {
        // Android counts a marker's press as one of the map too.
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
      onRegionChangeComplete={onRegion}
      {...props}
    />
  );
}

export const MapMarker = ({ point, isInFront = false, ...props }: MapMarkerProps) => (
  <Marker coordinate={point} anchor={{ x: 0.5, y: 1 }} zIndex={isInFront ? 1 : 0} {...props} />
);
