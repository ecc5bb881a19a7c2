export const categorySelector = {};
