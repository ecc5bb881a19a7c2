import { sharedMl } from './shared/ml';
import { type Translation } from './types';

export const ml: Translation = { shared: sharedMl };
