import { sharedRu } from './shared/ru';
import { type Translation } from './types';

export const ru: Translation = { shared: sharedRu };
