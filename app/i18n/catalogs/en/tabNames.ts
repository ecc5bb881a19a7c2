export const tabNames = {};
