export const communityRoles = {};
