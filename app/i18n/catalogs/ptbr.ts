import { sharedPtbr } from './shared/ptbr';
import { type Translation } from './types';

export const ptbr: Translation = { shared: sharedPtbr };
