import { allowDeviceToSleep, keepDeviceAwake } from '@/core/device';

let running = 0;

/** Keeps the screen on until this and every other such task has ended, however it ends. */
export async function stayAwakeWhile<Result>(task: Promise<Result>): Promise<Result> {
  running += 1;
  keepDeviceAwake();
  try {
    return await task;
  } finally {
    running -= 1;
    if (running === 0) allowDeviceToSleep();
  }
}
