import type { Middleware } from 'redux';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

/** A reducer that throws is reported and its action dropped; dispatch answers the error instead of throwing it. */
export const catchErrorsMiddleware: Middleware = () => next => action => {
  try {
    return next(action);
  } catch (error) {
    if (__DEV__) console.error(error);
    ErrorsLogger.storeError(error, action);
    return error;
  }
};
