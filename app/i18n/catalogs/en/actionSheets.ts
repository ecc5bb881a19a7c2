export const actionSheets = {};
