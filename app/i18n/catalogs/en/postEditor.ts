export const postEditor = {};
