import { sharedHi } from './shared/hi';
import { type Translation } from './types';

export const hi: Translation = { shared: sharedHi };
