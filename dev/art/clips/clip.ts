/** One file of `app/assets/videos`: a drawing for each of its moments. Lengths are points. */
export type Clip = {
  width: number;
  height: number;
  /** Of the file; the phone's screen has more of them than a moving picture needs. */
  pixelsPerPoint?: number;
  seconds: number;
  background?: string;
  draw: (seconds: number) => string;
};

export type Clips = Record<string, Clip>;

const limit = (value: number) => Math.min(1, Math.max(0, value));

/** 0 before a time, 1 after another, and a soft way between them. */
export const glide = (time: number, from: number, to: number) => {
  const part = limit((time - from) / (to - from));
  return part * part * (3 - 2 * part);
};

/** Swings between -1 and 1, so many times in the given seconds. A clip that swings whole times has no seam. */
export const swing = (time: number, seconds: number, times = 1, start = 0) =>
  Math.sin(2 * Math.PI * ((time / seconds) * times + start));

/** Grows out of nothing, a little too far, and settles. */
export const pop = (time: number, from: number) => {
  const part = limit((time - from) / 0.45);
  return part === 0 ? 0 : 1 + 2.2 * (part - 1) ** 3 + 1.2 * (part - 1) ** 2;
};

/** There between two times. */
export const visit = (time: number, from: number, to: number) => pop(time, from) * (1 - glide(time, to - 0.25, to));
