/** The browser build behaves as an Android phone wherever the two systems differ. */
export type DeviceSystem = 'ios' | 'android';

export interface Device {
  system: DeviceSystem;
  getUniqueId(): string;
  getModel(): string;
  getBrand(): string;
  /** The maker's id of the hardware, such as "iPhone12,1". */
  getHardwareId(): string;
  getSystemName(): string;
  getSystemVersion(): string;
  getAppVersion(): string;
  hasNotch(): boolean;
  /** Points; 0 where the system draws no status bar over the app. */
  getStatusBarHeight(): number;
  /** The device's own locale, such as "en_US". */
  getLocale(): string;
  /** Language tags in the member's order of preference. */
  getLocales(): string[];
  keepAwake(): void;
  allowSleep(): void;
}
