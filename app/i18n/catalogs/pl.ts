import { sharedPl } from './shared/pl';
import { type Translation } from './types';

export const pl: Translation = { shared: sharedPl };
