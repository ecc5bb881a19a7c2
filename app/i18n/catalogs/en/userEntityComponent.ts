export const userEntityComponent = {
  add_button: 'Add',
  undo_button: 'Undo',
  mutual_friends: { one: '1 Mutual', other: '{{count}} Mutual' },
  friends: 'Friends',
  arrival_date: 'Arrived {{arrivalDate}} ago',
  empty_state: "Couldn't find anyone...",
  pending_button: 'Pending',
};
