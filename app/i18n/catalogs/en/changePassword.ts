export const changePassword = {};
