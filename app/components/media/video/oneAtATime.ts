let pausePlaying: (() => void) | undefined;

/** Called when a video starts, with what pauses it: pauses the one that has played until now. Answers when it ends. */
export function playAlone(pause: () => void) {
  pausePlaying?.();
  pausePlaying = pause;
  return () => {
    if (pausePlaying === pause) pausePlaying = undefined;
  };
}
