export const friendRequests = {};
