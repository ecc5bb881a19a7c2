export const apiQueries = {};
