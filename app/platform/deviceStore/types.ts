/** What is stored can't be read back as it was written, and never will be. */
export class DamagedTextError extends Error {}

/** Texts kept on the device, encrypted where the device can. Operations on one key apply in the order they were asked for. */
export interface DeviceStore {
  /** Rejects with a `DamagedTextError` for a damaged text, and with another error while the store itself fails. */
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}
