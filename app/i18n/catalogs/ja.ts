import { sharedJa } from './shared/ja';
import { type Translation } from './types';

export const ja: Translation = { shared: sharedJa };
