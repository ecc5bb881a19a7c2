import type { StyleProp, ViewStyle } from 'react-native';

import type { AssetSource } from '../assetSource';

export type VideoHandle = { seek(seconds: number): void };

export type VideoProps = {
  source: AssetSource;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /** 0 to 1. */
  volume?: number;
  rate?: number;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** Address of the picture that stands there until the video has loaded. */
  poster?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: (video: { duration: number; naturalSize: { width: number; height: number } }) => void;
  /** Twice a second while it plays. */
  onProgress?: (progress: { currentTime: number }) => void;
  onBuffer?: (buffer: { isBuffering: boolean }) => void;
  onEnd?: () => void;
  onError?: (error: Error) => void;
};
