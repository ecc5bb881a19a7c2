import { sharedZhCN } from './shared/zhCN';
import { type Translation } from './types';

export const zhCN: Translation = { shared: sharedZhCN };
