import type { AssetSource } from '../assetSource';

export interface Sound {
  /** Plays a sound once; what it answers ends it early. */
  play(source: AssetSource, options?: { volume?: number; onEnd?: () => void }): () => void;
}
