/** One line of the printed table. */
export type Result = { name: string; value: number; limit: number; unit: 'times' | 'ms' };

/**
 * Milliseconds that each of some pieces of work takes: its quickest round, the one that nothing else on the machine
 * disturbed. They are measured by turns, so that a slow moment strikes all of them.
 */
export function timeByTurns(works: (() => unknown)[], rounds = 1000): number[] {
  const quickest = works.map(() => Infinity);
  for (let round = 0; round < rounds; round += 1) {
    works.forEach((work, index) => {
      const start = performance.now();
      work();
      quickest[index] = Math.min(quickest[index] ?? Infinity, performance.now() - start);
    });
  }
  return quickest;
}
