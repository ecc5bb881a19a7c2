export const entityTypeToName = {};
