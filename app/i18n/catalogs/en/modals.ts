export const modals = {
  after_report: {
    title: 'Thank you for your report',
    body: 'This item will be reviewed by our team. If it violates our community standards, it will be removed.',
    button: 'OK',
  },
  delete: { delete_button: 'Delete', cancel_button: 'Cancel' },
  error: {
    title: 'Oops, something went wrong...',
    body: "We're sorry for the inconvenience. Please try again later.",
    button: 'Dismiss',
  },
  settings: {
    text: "To {{actionText}}, vardum needs access to your phone's {{permissionText}}.",
    with_go_to_setting_button_text: 'Tap settings to allow {{permissionText}}',
    without_go_to_setting_button_text: 'Go to settings and allow {{permissionText}}',
    dismiss_button: 'Close',
    settings_button: 'Settings',
    permission_types: { location: 'location', notification: 'Notification' },
  },
  permission_restricted: '{{permissionText}} is restricted on your phone',
};
