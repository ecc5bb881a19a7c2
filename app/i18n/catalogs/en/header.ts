export const header = {
  cancel_button: 'Cancel',
  update_button: 'Update',
  search: 'Search',
  online_toast: "And we're back!",
  offline_toast: 'No internet connection.',
  search_inactive: 'Search',
};
