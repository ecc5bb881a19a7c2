export const userEntityComponent = {};
