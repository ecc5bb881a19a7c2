export const searchAddress = {
  not_found: "We couldn't find anything for {{query}}.",
  search_neighborhood_placeholder: 'Search for a neighborhood or town.',
  search_address_placeholder: 'Search for a place or an address.',
};
