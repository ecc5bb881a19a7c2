export const postLists = {
  screen_header: { guide: 'Guides', recommendation: 'Recommendations', recommendation_in_context: 'Recommendation' },
  top_sub_header: { guide: 'Saved Guides', recommendation: 'Saved Recommendations' },
  bottom_sub_header: { guide: 'Discover Guides', recommendation: 'Discover Recommendations' },
};
