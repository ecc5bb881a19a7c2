import type { StoreAction } from '../actionTypes';

/** Empties the board on screen, whose filters have changed. */
export const resetResults = (): StoreAction => ({ type: 'RESULTS/RESET' });
