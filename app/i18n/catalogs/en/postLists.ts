export const postLists = {};
