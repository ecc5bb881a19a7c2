/// <reference types="expo/types" />

import 'leaflet/dist/leaflet.css';

import type { Map as LeafletMap } from 'leaflet';
import { createContext, use, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, View } from 'react-native';

import type { MapHandle, MapMarkerProps, MapPoint, MapProps, MapRegion } from './types';
import { deviceLocation } from '../location/location';

declare module 'leaflet' {
  interface Handler {
    /** Of dragging: whether the last touch has moved the map. */
    moved?(): boolean;
  }
}

/** A new one at each scale, which draws the markers anew. */
type Ground = {
  project: (point: MapPoint) => { x: number; y: number };
  wasDragged: () => boolean;
};

const GroundContext = createContext<Ground | undefined>(undefined);

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): [number, number][] => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

function readRegion(map: LeafletMap): MapRegion {
  const [bounds, { lat: latitude, lng: longitude }] = [map.getBounds(), map.getCenter()];
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** The map's own ground would come from outside, so a plain grid stands for it; places and moves are real. */
async function openMap(container: HTMLElement, initialRegion: MapRegion) {
  const { default: leaflet } = await import('leaflet');
  const Ground = leaflet.GridLayer.extend({
    createTile: () =>
      Object.assign(document.createElement('div'), { style: 'background: #f2efe9; outline: 1px solid #e2ddd2' }),
  });
  return leaflet
    .map(container, { zoomControl: false, attributionControl: false, zoomAnimation: false, zoomSnap: 0, maxZoom: 19 })
    .fitBounds(toBounds(initialRegion) as [[number, number], [number, number]])
    .addLayer(new Ground());
}

type Props = MapProps & { ref?: Ref<MapHandle> };

/** Every way in which a hand moves the map. */
const getMoves = ({ dragging, touchZoom, scrollWheelZoom, doubleClickZoom, boxZoom, keyboard }: LeafletMap) => [
  dragging,
  touchZoom,
  scrollWheelZoom,
  doubleClickZoom,
  boxZoom,
  keyboard,
];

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
  const container = useRef<HTMLDivElement>(null);
  const firstRegion = useRef(initialRegion);
  const [map, setMap] = useState<LeafletMap>();
  const [ground, setGround] = useState<Ground>();
  const [position, setPosition] = useState<MapPoint>();

  useEffect(() => {
    if (!container.current) return;
    const opening = openMap(container.current, firstRegion.current);
    void opening.then(setMap);
    return () => void opening.then(opened => opened.remove());
  }, []);

  useEffect(() => {
    if (!map) return;
    const scale = () =>
      setGround({
        project: ({ latitude, longitude }) => map.latLngToLayerPoint([latitude, longitude]),
        wasDragged: () => Boolean(map.dragging.moved?.()),
      });
    scale();
    map.on('zoom viewreset', scale);
    return () => void map.off('zoom viewreset', scale);
  }, [map]);

  useEffect(() => {
    // A screen on top takes all height away, which is no size for a map.
    const observer = new ResizeObserver(([frame]) => frame?.contentRect.height && map?.invalidateSize());
    if (map) observer.observe(map.getContainer());
    return () => observer.disconnect();
  }, [map]);

  useEffect(() => {
    const press = () => onPress?.();
    const settle = () => map && onRegion?.(readRegion(map));
    map?.on('click', press).on('moveend', settle);
    return () => void map?.off('click', press).off('moveend', settle);
  }, [map, onPress, onRegion]);

  useEffect(() => {
    if (map) getMoves(map).forEach(move => (holdsStill ? move.disable() : move.enable()));
  }, [map, holdsStill]);

  useEffect(() => {
    if (!showsPosition) return;
    deviceLocation.getPosition().then(
      ([longitude, latitude]) => setPosition({ latitude, longitude }),
      () => {},
    );
  }, [showsPosition]);

  useImperativeHandle(ref, () => ({
    moveToRegion: region =>
      void map
        ?.invalidateSize({ pan: false })
        .fitBounds(toBounds(region) as [[number, number], [number, number]], { animate: false }),
    moveToPoint: ({ latitude, longitude }, duration = 0) =>
      void map?.panTo([latitude, longitude], { animate: duration > 0, duration: duration / 1000 }),
  }));

  // There they move with the map, and a touch that begins on one of them can move it.
  const pane = map?.getPane('markerPane');
  return (
    <View style={[styles.frame, style]} testID={testID}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
      {pane &&
        createPortal(
          <GroundContext value={ground}>
            {children}
            {showsPosition && position && (
              <MapMarker point={position}>
                <View style={styles.position} />
              </MapMarker>
            )}
          </GroundContext>,
          pane,
        )}
    </View>
  );
}

export function MapMarker({ point, children, below = 0, onPress, isInFront = false, testID }: MapMarkerProps) {
  const ground = use(GroundContext);
  if (!ground) return null;
  const place = ground.project(point);
  return (
    <Pressable
      onPress={() => !ground.wasDragged() && onPress?.()}
      testID={testID}
      style={[styles.marker, { left: place.x, top: place.y + below, zIndex: isInFront ? 1 : 0 }]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', zIndex: 0 },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-100%' }] },
  position: { width: 16, height: 16, borderRadius: 8, borderWidth: 3, borderColor: '#fff', backgroundColor: '#2f7df6' },
});
