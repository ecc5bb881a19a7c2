export const friendRequestLimit = {};
