/*
 * Only the shared texts are German; English supplies the rest.
 */
import { sharedDe } from './shared/de';
import { type Translation } from './types';

export const de: Translation = { shared: sharedDe };
