/** The phones that Node stands in for: a small one and a common one, in points. */
export const devices = {
  android: {
    size: { width: 360, height: 640 },
    /** What a free camera and the system's bars take of the edges: here, the bar with three buttons. */
    insets: { top: 32, bottom: 48, left: 0, right: 0 },
    keyboardHeight: 260,
  },
  ios: {
    size: { width: 390, height: 844 },
    insets: { top: 59, bottom: 34, left: 0, right: 0 },
    keyboardHeight: 336,
  },
};

export type Device = (typeof devices)[keyof typeof devices];
