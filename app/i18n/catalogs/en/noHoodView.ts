export const noHoodView = {
  neighbourhood: {
    add_hood_button: 'Add Your Hood',
    title: 'My Hood',
    subtitle: 'Find places, things to do and other vardum from your hood!',
    cancel: 'Cancel',
  },
  city: {
    add_hood_button: 'Add Your City',
    title: 'My City',
    subtitle: 'Find places, things to do and other vardum from your city!',
    cancel: 'Cancel',
  },
};
