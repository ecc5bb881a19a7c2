export const COVER_HEIGHT = 200;

/** Of the circles in the row of actions. */
export const BUTTON_SIDE = 55;
