export const modals = {};
