/** Android's back button; the Escape key in the browser. */
export interface Back {
  /** The latest listener is asked first; answering true ends the press there. */
  onPress(listener: () => boolean): () => void;
}
