export interface Sharing {
  /** The system's share sheet. */
  share(content: { title?: string; message?: string; url?: string }, options?: { dialogTitle?: string }): Promise<void>;
  copy(text: string): Promise<void>;
}
