export const noHoodView = {};
