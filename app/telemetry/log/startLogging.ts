import { appConfig } from '@/core/config/appConfig';
import { isIOS } from '@/core/device';
import { onStorageFailure } from '@/core/storage/StorageItem';
import { logCollection } from '@/platform/logCollection/logCollection';
import { uncaughtErrors } from '@/platform/uncaughtErrors/uncaughtErrors';

import { Logger } from './Logger';
import { getErrorMessage, getStackFrames } from './stackFrames';

/** Android ends the app in the handler that follows, so the record gets time to leave the phone. */
const TIME_TO_SEND = isIOS ? 0 : 5000;

function installGlobalErrorHandler() {
  const handleNext = uncaughtErrors.getHandler();
  uncaughtErrors.setHandler((error, isFatal) => {
    Logger.error({
      domain: 'infra',
      message: getErrorMessage(error),
      stackTrace: getStackFrames(error).map(frame => ({
        ...frame,
        fileName: `${frame.fileName}:${frame.lineNumber ?? 0}:${frame.columnNumber ?? 0}`,
      })),
    });
    if (!handleNext) return;
    if (TIME_TO_SEND) setTimeout(() => handleNext(error, isFatal), TIME_TO_SEND);
    else handleNext(error, isFatal);
  });
}

/** Called once, before anything of the app is drawn. */
export function startLogging() {
  logCollection.init({ token: appConfig.providers.logentries.token, standInUrl: appConfig.standInUrl });
  onStorageFailure(Logger.error);
  installGlobalErrorHandler();
}
