import { sharedKo } from './shared/ko';
import { type Translation } from './types';

export const ko: Translation = { shared: sharedKo };
