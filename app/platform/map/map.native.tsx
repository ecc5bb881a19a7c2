import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type LayoutRectangle } from 'react-native';
import MapView, { Marker } from 'react-native-maps';

import type { MapHandle, MapMarkerProps, MapProps, MapRegion } from './types';

/** Milliseconds that a drawing takes to stand as it is. */
const TIME_TO_DRAW = 500;

const WORLD_AT_ZOOM_0 = 256;

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

/** As near as the whole region allows. */
function getZoom({ latitude, latitudeDelta, longitudeDelta }: MapRegion, { width, height }: Size) {
  const stretch = Math.cos((latitude * Math.PI) / 180); // of the ground towards the poles
  const share = Math.max(longitudeDelta / width, latitudeDelta / stretch / height) / 360;
  return Math.log2(1 / (WORLD_AT_ZOOM_0 * share));
}

/** Android's map may take its first region while it has no size yet, and end the app. A camera needs none. */
const getStart = (region: MapRegion, size: Size) =>
  Platform.OS === 'android'
    ? { initialCamera: { center: region, zoom: getZoom(region, size), heading: 0, pitch: 0 } }
    : { initialRegion: region };

type Props = MapProps & { ref?: Ref<MapHandle> };

export function DeviceMap({
  ref,
  initialRegion,
  holdsStill = false,
  showsPosition,
  onPress,
  onRegion,
  children,
  style,
  testID,
}: Props) {
  const view = useRef<MapView>(null);
  const [size, setSize] = useState<Size>();
  useImperativeHandle(ref, () => ({
    moveToRegion: (region, duration) => view.current?.animateToRegion(region, duration),
    moveToPoint: (center, duration) => view.current?.animateCamera({ center }, { duration }),
  }));
  const moves = !holdsStill;
  return (
    <View style={style} testID={testID} onLayout={({ nativeEvent: { layout } }) => setSize(layout)}>
      {size && size.width > 0 && size.height > 0 && (
        <MapView
          ref={view}
          style={StyleSheet.absoluteFill}
          {...getStart(initialRegion, size)}
          scrollEnabled={moves}
          zoomEnabled={moves}
          rotateEnabled={moves}
          pitchEnabled={moves}
          showsUserLocation={showsPosition}
          showsMyLocationButton={false}
          toolbarEnabled={false}
          onPress={({ nativeEvent }) => {
            // Android counts a marker's press as one of the map too.
            if (nativeEvent.action !== 'marker-press') onPress?.();
          }}
          onRegionChangeComplete={onRegion}>
          {children}
        </MapView>
      )}
    </View>
  );
}

/** Whether the phone has to draw the marker anew all the time, which many markers make slow. */
function useIsChanging(drawing: ReactNode, isLoading: boolean) {
  const [drawn, setDrawn] = useState<ReactNode>();
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setDrawn(drawing), TIME_TO_DRAW);
    return () => clearTimeout(timer);
  }, [drawing, isLoading]);
  return isLoading || drawn !== drawing;
}

export function MapMarker({
  point,
  below = 0,
  isInFront = false,
  isLoading = false,
  children,
  ...props
}: MapMarkerProps) {
  const [height, setHeight] = useState(0);
  return (
    <Marker
      coordinate={point}
      // Apple's map knows no anchor and puts the drawing's middle on the place.
      anchor={{ x: 0.5, y: height ? 1 - below / height : 1 }}
      centerOffset={{ x: 0, y: below - height / 2 }}
      zIndex={isInFront ? 1 : 0}
      tracksViewChanges={useIsChanging(children, isLoading)}
      {...props}>
      {/* Apple's map takes a marker's size from its first view, and one that shows nothing would be left out. */}
      <View collapsable={false} onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}>
        {children}
      </View>
    </Marker>
  );
}
