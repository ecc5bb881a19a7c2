export const appMenu = {};
