import { sharedEsmx } from './shared/esmx';
import { type Translation } from './types';

export const esmx: Translation = { shared: sharedEsmx };
