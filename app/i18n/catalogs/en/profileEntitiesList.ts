export const profileEntitiesList = {
  create_button: 'Create',
  groups: { suggested_title: 'Suggested Groups', admin_title: 'Managed Groups', membered_title: 'Joined Groups' },
  pages: { suggested_title: 'Suggested Pages', owner_title: 'Owned Pages', following_title: 'Followed Pages' },
};
