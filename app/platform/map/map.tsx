/// <reference types="expo/types" />

import 'leaflet/dist/leaflet.css';

import type { Map as LeafletMap } from 'leaflet';
import { createContext, use, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { MapHandle, MapMarkerProps, MapPoint, MapProps, MapRegion } from './types';
import { deviceLocation } from '../location/location';

type Projection = (point: MapPoint) => { x: number; y: number };

const ProjectionContext = createContext<Projection | undefined>(undefined);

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
  const [project, setProject] = useState<Projection>();
  const [position, setPosition] = useState<MapPoint>();

  useEffect(() => {
    if (!container.current) return;
    const opening = openMap(container.current, firstRegion.current);
    void opening.then(setMap);
    return () => void opening.then(opened => opened.remove());
  }, []);

  useEffect(() => {
    if (!map) return;
    // A new function at each move draws the markers anew.
    const follow = () =>
      setProject(
        () =>
          ({ latitude, longitude }: MapPoint) =>
            map.latLngToContainerPoint([latitude, longitude]),
      );
    follow();
    map.on('move resize', follow);
    return () => void map.off('move resize', follow);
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

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
      {project && (
        <ProjectionContext value={project}>
          <View style={styles.markers}>
            {children}
            {showsPosition && position && (
              <MapMarker point={position}>
                <View style={styles.position} />
              </MapMarker>
            )}
          </View>
        </ProjectionContext>
      )}
    </View>
  );
}

export function MapMarker({ point, children, below = 0, onPress, isInFront = false, testID }: MapMarkerProps) {
  const place = use(ProjectionContext)?.(point);
  if (!place) return null;
  return (
    <Pressable
      onPress={onPress}
      testID={testID}
      style={[styles.marker, { left: place.x, top: place.y + below, zIndex: isInFront ? 1 : 0 }]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', zIndex: 0 },
  // Over the map's own layers, which are numbered up to 1000.
  markers: { position: 'absolute', top: 0, left: 0, zIndex: 1001 },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }, { translateY: '-100%' }] },
  position: { width: 16, height: 16, borderRadius: 8, borderWidth: 3, borderColor: '#fff', backgroundColor: '#2f7df6' },
});
