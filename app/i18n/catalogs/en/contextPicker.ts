export const contextPicker = {
  title: 'Post In',
  entity_types: { topic: 'Group', group: 'Group', group_admin: 'Group (Admin)' },
};
