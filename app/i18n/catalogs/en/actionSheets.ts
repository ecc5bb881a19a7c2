/**
 * Holds the one label that closes an action sheet without choosing.
 */
export const actionSheets = { cancel: 'Cancel' };
