export const neighborhoodView = {};
