export const themeView = {
  myTheme: { top_section_sub_header: 'Saved Items', bottom_section_sub_header: 'Discover More' },
  othersTheme: { bottom_section_sub_header: 'Saved Items', title: '{{name}} {{theme}}' },
  all_items: { bottom_section_sub_header: 'All Items' },
  browse_by: 'Browse By',
  options: {
    default: 'Content',
    group: 'Groups',
    event: 'Events',
    all: 'Featured',
    list: 'Lists',
    page: 'Recommendations',
    realEstate: 'Real Estate',
    giveAndTake: 'Buy & Sell',
    feed: 'Feed',
  },
};
