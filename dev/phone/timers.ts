/** Milliseconds. What takes longer is no part of a movement: nobody waits for it. */
const LONGEST_STEP = 500;

/** Nobody watches: each step goes by so much faster. */
const PACE = 10;

/** The app's timers, which keep nobody else from ending. */
export function createTimers(callApp: (run: () => unknown) => unknown) {
  const steps = new Set<NodeJS.Timeout>();
  let pace = PACE;

  function stop(timer?: NodeJS.Timeout) {
    clearTimeout(timer);
    if (timer) steps.delete(timer);
  }
  return {
    start<Arguments extends unknown[]>(run: (...args: Arguments) => void, time = 0, ...args: Arguments) {
      const isStep = time <= LONGEST_STEP;
      const timer = setTimeout(
        () => {
          steps.delete(timer);
          callApp(() => run(...args));
        },
        isStep ? time / pace : time,
      ).unref();
      if (isStep) steps.add(timer);
      return timer;
    },
    stop,
    /** For what depends on how quick a member is. */
    async inRealTime(run: () => Promise<void>) {
      const before = pace;
      pace = 1;
      await run().finally(() => (pace = before));
    },
    /** Whether a step is still to come. */
    isBusy: () => steps.size > 0,
  };
}
