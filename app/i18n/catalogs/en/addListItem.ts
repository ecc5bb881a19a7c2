export const addListItem = {};
