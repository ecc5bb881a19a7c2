import { TurboModuleRegistry, type TurboModule } from 'react-native';

import type { WebCookies } from './types';

interface Networking extends TurboModule {
  clearCookies(done: (hadAny: boolean) => void): void;
}

export const webCookies: WebCookies = {
  clear: () =>
    new Promise(resolve => TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve())),
};
