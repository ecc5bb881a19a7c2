export const imageUpload = {
  header: 'Uploading...',
  cancel_button: 'Cancel',
  save_button: 'Save',
  uploading: 'Uploading',
};
