import { create } from 'axios';

import { Logger } from '@/telemetry/log/Logger';

/** Who types waits for results; whoever waited this long should learn that something is wrong. */
const TIMEOUT = 15000;

/** For outside search services, which must not be sent the member's token. */
export const searchClient = create({ timeout: TIMEOUT });

/** Says what failed, and not where: the addresses carry keys. */
export const logSearchFailure = (message: string, err: unknown) => Logger.error(`${message}: ${String(err)}`);
