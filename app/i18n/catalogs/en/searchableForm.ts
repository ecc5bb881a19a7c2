export const searchableForm = {};
