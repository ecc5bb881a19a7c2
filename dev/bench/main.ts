import '../../test/globals';

import { measureLists } from './lists';
import { measureMap } from './map';
import type { Result } from './measure';
import { measureScreens } from './screens';
import { measureStart } from './start';
import { measureStore } from './store';
import { measureThread } from './thread';

/** Each measures one thing that members feel. */
const measurements: (() => Result[] | Promise<Result[]>)[] = [
  measureStart,
  measureScreens,
  measureStore,
  measureLists,
  measureMap,
  measureThread,
];

/** Prints what is measured against its limit; fails when a limit is passed. */
async function bench() {
  for (const measure of measurements) {
    for (const { name, value, limit, unit } of await measure()) {
      const isWithin = value <= limit;
      if (!isWithin) process.exitCode = 1;
      console.log(`${isWithin ? 'ok  ' : 'SLOW'}  ${name}: ${value.toFixed(2)} ${unit} (at most ${limit})`);
    }
  }
}

void bench();
