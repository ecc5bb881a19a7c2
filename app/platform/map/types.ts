import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };

/** What a map shows: its centre, and its whole height and width in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  /** Milliseconds. */
  moveToRegion(region: MapRegion, duration?: number): void;
  moveToPoint(point: MapPoint, duration?: number): void;
};

export type MapProps = {
  initialRegion: MapRegion;
  /** It takes presses, but no moves: the page around it scrolls under the finger. */
  holdsStill?: boolean;
  /** The dot where the member is; needs the location's permission. */
  showsPosition?: boolean;
  /** A press beside all markers. */
  onPress?: () => void;
  /** After a pan or zoom. */
  onRegion?: (region: MapRegion) => void;
  /** `MapMarker`s. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type MapMarkerProps = {
  point: MapPoint;
  /** The middle of the drawing's lower edge marks the place. */
  children: ReactNode;
  /** How much of the drawing lies below the place. */
  below?: number;
  onPress?: () => void;
  /** Drawn above the others. */
  isInFront?: boolean;
  /** A picture of the drawing is still on its way. Phones show a finished drawing as a photograph of itself. */
  isLoading?: boolean;
  testID?: string;
};
