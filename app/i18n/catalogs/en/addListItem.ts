/**
 * Thanks a member for adding to a list and offers to open it.
 */
export const addListItem = {
  added_modal: {
    title: 'Great choice {{name}}!',
    text: 'You can view what others added to this list and vote for the best!',
    view_list_button: 'View List',
    dismiss_button: 'Maybe later',
  },
};
