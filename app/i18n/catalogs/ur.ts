import { sharedUr } from './shared/ur';
import { type Translation } from './types';

export const ur: Translation = { shared: sharedUr };
