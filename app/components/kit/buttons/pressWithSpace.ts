type KeyPress = { key?: string; preventDefault?: () => void };

/** A browser's space bar presses buttons by itself, but not what has another role. */
export const pressWithSpace = (press: () => void) => ({
  onKeyDown: (event: KeyPress) => {
    if (event.key !== ' ') return;
    event.preventDefault?.(); // would scroll the page
    press();
  },
});
