export const solutions = {
  lobby: {
    title: 'How can we help\nyou today?',
    saved_items_header_title: 'Saved items',
    search_placeholders: ['Babysitter', 'Lawyer', 'Money transfer', 'Doctor', 'Piano teacher'],
    new_tag: 'New',
    boards_title: 'vardum Boards',
    tags_tree_title: 'Browse by Topic',
  },
  results: {
    carousels: {
      lists: 'Lists',
      groups: 'Related Groups',
      guides: 'Guides',
      posts: 'From the Community',
      pages: 'Experts',
    },
    carousels_empty: { header: 'Nothing here yet.', text: 'Try a different topic or check back later.' },
    filters: { all: 'All', list: 'Lists', post: 'Guides', page: 'Pages', group: 'Groups', event: 'Events' },
  },
};
