/** Between what members can be chosen by their age. */
export const ageLimits = { min: 14, max: 80 } as const;
