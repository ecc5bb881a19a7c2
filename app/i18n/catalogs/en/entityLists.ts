export const entityLists = {};
