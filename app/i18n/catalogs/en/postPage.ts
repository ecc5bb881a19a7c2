export const postPage = {};
