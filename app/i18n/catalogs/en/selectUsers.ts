export const selectUsers = {};
