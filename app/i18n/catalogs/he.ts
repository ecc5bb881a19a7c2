import { sharedHe } from './shared/he';
import { type Translation } from './types';

export const he: Translation = { shared: sharedHe };
