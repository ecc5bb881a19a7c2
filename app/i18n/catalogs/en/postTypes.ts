export const postTypes = {};
