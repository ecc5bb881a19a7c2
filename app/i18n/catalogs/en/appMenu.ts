/**
 * Labels of the menu's entries, each a plain text without placeholders.
 */
export const appMenu = {
  profile: 'View Profile',
  saved: 'Saved Items',
  groups: 'Groups',
  pages: 'Pages',
  jobs: 'Jobs',
  realEstate: 'Apartments',
  giveTake: 'Buy & Sell',
  events: 'Events',
  settings: 'Settings',
  lists: 'Lists',
  guides: 'Guides',
  questions: 'Questions',
};
