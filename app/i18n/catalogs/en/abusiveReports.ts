export const abusiveReports = {};
