import type { UncaughtErrors } from './types';

export const uncaughtErrors: UncaughtErrors = {
  getHandler: () => ErrorUtils.getGlobalHandler(),
  setHandler: handler => ErrorUtils.setGlobalHandler((error, isFatal) => handler(error, isFatal ?? false)),
};
