export const categorySelectorHeader = {};
