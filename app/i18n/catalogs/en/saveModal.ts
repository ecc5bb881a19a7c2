export const saveModal = {
  header: 'Save to',
  subheader: 'Select at least one collection.',
  saved_header: 'Saved!',
  saved_subheader: 'Item saved to these collections:',
  submit_button: 'Save',
};
