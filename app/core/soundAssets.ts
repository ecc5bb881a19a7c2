import type { AssetSource } from '@/platform/assetSource';

type SoundAssets = { actions: { thanks: AssetSource }; profile: { intro: AssetSource } };

/** The short sounds that ship with the app, by group and key. `dev/art` makes them. */
export const soundAssets: SoundAssets = {
  actions: { thanks: require('@/assets/sounds/thanks.wav') },
  profile: { intro: require('@/assets/sounds/intro.wav') },
};
