/** Texts kept on the device, encrypted where the device can. Operations on one key apply in the order they were asked for. */
export interface DeviceStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}
