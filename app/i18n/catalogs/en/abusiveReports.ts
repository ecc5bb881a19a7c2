/**
 * Texts of a report's form, where `entityType` names what is reported.
 */
export const abusiveReports = {
  header: 'Report {{entityType}}',
  sub_header: 'Please tell us why you want to report this {{entityType}}',
  desc_placeholder: 'Describe whats wrong here (optional)',
  button: 'Send Request',
};
