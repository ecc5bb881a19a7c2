export const entityTypeToName = {
  user: 'People',
  page: 'Page',
  post: 'Guide',
  group: 'Group',
  category: 'City',
  event: 'Event',
  list: 'List',
  neighborhood: 'Neighborhood',
  topic: 'Group',
};
