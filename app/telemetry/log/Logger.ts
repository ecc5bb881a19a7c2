import { getDeviceInfo, getVersionBuildNumber, getVersionNumber } from '@/core/device';
import { user } from '@/core/storage/storedItems';
import { logCollection } from '@/platform/logCollection/logCollection';

import { redact } from './redact';

type Level = 'exception' | 'error' | 'warn' | 'info' | 'debug';

/** Settles once the record is handed over, and never fails: logging is nobody's concern but its own. */
async function log({ level, msg }: { level: Level; msg: unknown }): Promise<void> {
  try {
    // Not `get`, whose failure would be logged, and so read the member again.
    const member = await user.peek();
    const device = getDeviceInfo();
    logCollection.send({
      level,
      version: { app: getVersionNumber(), build: getVersionBuildNumber() },
      user: { id: member?.id, name: member?.name },
      deviceInfo: {
        deviceBrand: device.getBrand(),
        deviceModel: device.getModel(),
        deviceOS: device.getSystemName(),
        deviceOsVersion: device.getSystemVersion(),
      },
      message: redact(msg),
    });
  } catch (error) {
    if (__DEV__) console.warn('A log record is lost', error);
  }
}

const atLevel = (level: Level) => (msg: unknown) => void log({ level, msg });

/** Each call sends one record: a text, or a record with an `errType` or a `domain` to find it by. */
export const Logger = {
  log,
  exception: atLevel('exception'),
  error: atLevel('error'),
  warn: atLevel('warn'),
  info: atLevel('info'),
  debug: atLevel('debug'),
};
