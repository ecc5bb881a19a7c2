export const servicesQueries = {};
