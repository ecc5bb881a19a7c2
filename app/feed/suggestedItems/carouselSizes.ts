/** Smaller cards, and those without actions, leave room for more. */
export const carouselSizes = {
  SMALL: 'small',
  SMALL_ACTIONLESS: 'smallActionless',
  MEDIUM: 'medium',
  BIG_ACTIONLESS: 'bigActionless',
} as const;
export type CarouselSize = (typeof carouselSizes)[keyof typeof carouselSizes];

type Measures = { width: number; height: number; picture: number; text: number; actions?: number };

export const carouselMeasures: Record<CarouselSize, Measures> = {
  small: { width: 140, height: 215, picture: 90, text: 65, actions: 55 },
  smallActionless: { width: 140, height: 160, picture: 90, text: 60 },
  medium: { width: 210, height: 270, picture: 134, text: 76, actions: 60 },
  bigActionless: { width: 210, height: 225, picture: 134, text: 76 },
};
