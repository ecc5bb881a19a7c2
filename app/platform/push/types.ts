/** What a push carries when the member opens it. */
export type OpenedPush = {
  /** The link to open. */
  l?: string;
  mp_ontap?: { uri?: string };
  /** JSON text of further analytics fields. */
  u?: string;
  title?: string;
  [field: string]: unknown;
};

export type PushTags = Record<string, string | number | undefined>;

export interface Push {
  init(settings: { appId: string; projectNumber: string; standInUrl?: string }): void;
  /** Each push shows its own notification and lights the screen; devices that lack the choice ignore it. */
  showEachPush(): void;
  /** Resolves with the device's token, rejects when the device can't be registered. */
  register(): Promise<string>;
  unregister(): Promise<void>;
  getToken(): Promise<string | null>;
  setUserId(id: string): void;
  setTags(tags: PushTags): void;
  getBadge(): Promise<number>;
  setBadge(count: number): void;
  /** Takes the app's notifications out of the phone's own list. */
  clearShown(): void;
  onReceived(listener: () => void): () => void;
  onOpened(listener: (push: OpenedPush) => void): () => void;
}
