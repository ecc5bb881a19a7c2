/**
 * Texts of the form that changes a password, with its errors. The minimum of 8 characters is
 * written into the text, so it has to change together with the form's own check.
 */
export const changePassword = {
  header: 'Change Password',
  old_password_label: 'Old Password',
  new_password_label: 'New Password',
  new_password_error: 'Password must contain at least 8 characters.',
  repeat_new_password_label: 'Repeat New Password',
  repeat_new_password_error: 'Passwords do not match.',
  save_button: 'Save',
  error: 'Failed to reset password.',
  error_modal: { header: 'Error', body: 'That reset link has expired or isn’t valid.', button: 'Dismiss' },
};
