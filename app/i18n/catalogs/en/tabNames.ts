export const tabNames = {
  home: 'Home',
  people: 'People',
  groups: 'Groups',
  activity: 'Activity',
  solutions: 'Services',
  deals: 'Deals',
};
