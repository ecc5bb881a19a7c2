export const emptyStates = {};
