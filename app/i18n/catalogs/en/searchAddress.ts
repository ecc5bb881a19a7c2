export const searchAddress = {};
