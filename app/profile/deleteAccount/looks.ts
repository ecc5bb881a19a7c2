/** Behind what is about to be lost. */
export const PALE_RED = '#f8485d11';
