import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation as its JSON document. */
export type AnimationDocument = {
  v: string;
  /** Frames a second, first frame and last. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
};

export type AnimationHandle = {
  /** Plays from one frame to another, or all of it. */
  play(fromFrame?: number, toFrame?: number): void;
  /** Rests on a frame. */
  show(frame: number): void;
};

export type AnimationProps = {
  source: AnimationDocument;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onEnd?: () => void;
};
