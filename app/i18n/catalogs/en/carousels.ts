/**
 * Has no texts, so a translation owes none here either.
 */
export const carousels = {};
