/** The recording stands still while the app is away and while something secret is on the screen. */
export function createPauses(recorder: { pause(): void; resume(): void }) {
  const reasons = new Set<object>();
  const isAway = {};
  let hasBegun = false;

  function add(reason: object) {
    if (hasBegun && reasons.size === 0) recorder.pause();
    reasons.add(reason);
  }

  function remove(reason: object) {
    if (reasons.delete(reason) && reasons.size === 0 && hasBegun) recorder.resume();
  }

  return {
    begin() {
      hasBegun = true;
      if (reasons.size > 0) recorder.pause();
    },
    pause: () => add(isAway),
    resume: () => remove(isAway),
    hideScreen() {
      const secret = {};
      add(secret);
      return () => remove(secret);
    },
  };
}
