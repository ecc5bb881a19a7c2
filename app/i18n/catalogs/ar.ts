/*
 * Only the shared texts are Arabic; English supplies the rest.
 */
import { sharedAr } from './shared/ar';
import { type Translation } from './types';

export const ar: Translation = { shared: sharedAr };
