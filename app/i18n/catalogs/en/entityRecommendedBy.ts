export const entityRecommendedBy = {};
