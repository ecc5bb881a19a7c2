/** The keyboard on the screen. */
export interface Keyboard {
  /** `height` in points; 0 where it covers nothing of the app. */
  onShown(listener: (keyboard: { height: number }) => void): () => void;
  onHidden(listener: () => void): () => void;
  dismiss(): void;
  /** For lists beside a text field: whether a drag puts the keyboard away. */
  dismissMode: 'on-drag' | 'none';
  /** Whether a field may write before the word that is being typed: an Android phone would begin that word anew. */
  letsWriteBefore: boolean;
}
