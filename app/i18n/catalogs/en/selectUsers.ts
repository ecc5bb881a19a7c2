export const selectUsers = {
  search_input_placeholder: 'Search Friends',
  empty_state: "Couldn't find anyone...",
  user_status_type: { 1: 'Invited', 2: 'Pending', 3: 'Member', 4: 'Following' },
};
