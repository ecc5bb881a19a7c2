export const categoryPicker = {};
