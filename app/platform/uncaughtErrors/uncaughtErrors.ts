import type { UncaughtErrorHandler, UncaughtErrors } from './types';

let handler: UncaughtErrorHandler | undefined;

if (typeof window !== 'undefined') {
  window.addEventListener('error', ({ error, message }) => handler?.(error ?? new Error(message), true));
  window.addEventListener('unhandledrejection', ({ reason }) => handler?.(reason, false));
}

export const uncaughtErrors: UncaughtErrors = {
  getHandler: () => handler,
  setHandler: next => {
    handler = next;
  },
};
