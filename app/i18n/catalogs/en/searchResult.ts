export const searchResult = {};
