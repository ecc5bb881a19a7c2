import { sharedFr } from './shared/fr';
import { type Translation } from './types';

export const fr: Translation = { shared: sharedFr };
