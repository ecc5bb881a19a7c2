import { sharedTh } from './shared/th';
import { type Translation } from './types';

export const th: Translation = { shared: sharedTh };
