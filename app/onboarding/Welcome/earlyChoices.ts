import { createHeldEvents } from '@/platform/heldEvents';

export type EarlyChoice = 'join' | 'signIn';

/** What a visitor presses while the app still loads; the welcome screen follows it when it is there. */
export const earlyChoices = createHeldEvents<EarlyChoice>();
