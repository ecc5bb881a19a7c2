export const profileEntitiesList = {};
