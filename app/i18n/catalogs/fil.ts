import { sharedFil } from './shared/fil';
import { type Translation } from './types';

export const fil: Translation = { shared: sharedFil };
