export const themeView = {};
