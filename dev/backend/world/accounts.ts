import type { UserPresetRecord } from '@/core/records/member';

const featureFlags: Record<string, boolean> = { feedsForAdmins: false };

/** What the server keeps of members' sessions and devices. */
export const createAccounts = () => ({
  /** Whose pushes a device gets, by its token. */
  deviceTokens: new Map<string, string>(),
  /** The number on the icon of each member's phone. */
  badges: new Map<string, number>(),
  /** Each member's alerts. */
  presets: new Map<string, UserPresetRecord[]>(),
  /** What is switched on for everyone. */
  featureFlags: { ...featureFlags },
});
