export const errorBoundaries = {};
