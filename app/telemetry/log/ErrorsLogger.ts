import { Logger } from './Logger';
import { getErrorMessage, getStackFrames } from './stackFrames';

const requestError =
  <Name extends 'command' | 'query'>(errType: string, name: Name) =>
  (request: unknown, responseMessage: string, responseObject?: unknown) =>
    Logger.error({ errType, err: { [name]: request, responseMessage, responseObject } });

/** The kinds of failure that are looked for by name in the logs. */
export const ErrorsLogger = {
  apiCommandError: requestError('apiCommandError', 'command'),
  apiQueryError: requestError('apiQueryError', 'query'),
  servicesQueryError: requestError('servicesQueryError', 'query'),

  fbSignInError: (err: unknown) => Logger.error({ errType: 'fbSignInError', err }),
  appleSignInError: (err: unknown) => Logger.error({ errType: 'appleSignInError', err }),

  storeError: (error: unknown, action: unknown) =>
    Logger.error({ errType: 'storeError', err: getErrorMessage(error), action }),

  boundaryError: (boundaryName: string, error: unknown) =>
    Logger.error({
      errType: 'boundaryError',
      error,
      errSource: getStackFrames(error)
        .map(({ functionName }) => functionName)
        .join(' - '),
      boundaryName,
    }),

  nativeDataTimePickerError: (code: unknown, msg: unknown) =>
    Logger.error({ errType: 'nativeDataTimePickerError', code, msg }),
};
