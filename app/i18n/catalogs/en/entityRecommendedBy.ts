export const entityRecommendedBy = { recommended_by: 'Recommended By', from_list: 'From the list' };
