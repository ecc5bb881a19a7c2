/** Addresses that the system opens for the app, or hands to it. */
export interface SystemLinks {
  /** The address that started the app, if one did. */
  getInitialUrl(): Promise<string | null>;
  onUrl(listener: (url: string | undefined) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  openSettings(): Promise<void>;
}
