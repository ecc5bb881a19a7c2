export type ScreenOrientation = 'PORTRAIT' | 'PORTRAITUPSIDEDOWN' | 'LANDSCAPE';

/** The phone's screen as a whole: how it may turn, and the picture that covers it while the app starts. */
export interface DeviceScreen {
  lockPortrait(): void;
  unlockRotation(): void;
  getOrientation(): Promise<ScreenOrientation>;
  onOrientation(listener: (orientation: ScreenOrientation) => void): () => void;
  /** From the start until `hideSplash`, the splash covers what isn't drawn yet. */
  keepSplash(): void;
  hideSplash(): void;
}
