/** One file of `app/assets/images`; lengths are points, rendered at three pixels each. */
export type Picture = {
  width: number;
  height: number;
  drawing: string;
  /** Soft transitions need every colour; flat pictures do with a palette. */
  smooth?: boolean;
};

export type Pictures = Record<string, Picture>;

export const picture = (width: number, height: number, ...drawing: string[]): Picture => ({
  width,
  height,
  drawing: drawing.join(''),
});

export const smooth = (width: number, height: number, ...drawing: string[]): Picture => ({
  ...picture(width, height, ...drawing),
  smooth: true,
});
