/** [longitude, latitude] */
export type Coordinates = [number, number];

export interface DeviceLocation {
  /** Rejects when the position can't be had within the time-out. */
  getPosition(options?: { timeout?: number; highAccuracy?: boolean }): Promise<Coordinates>;
}
