/**
 * For everything that scrolls sideways. A tap on an iPhone's clock leads a screen to its top only if nothing else in
 * sight would go to a top of its own.
 */
export const sideways = {
  horizontal: true,
  scrollsToTop: false,
  showsHorizontalScrollIndicator: false,
  // An open keyboard would take the first press on what lies there.
  keyboardShouldPersistTaps: 'handled',
} as const;
