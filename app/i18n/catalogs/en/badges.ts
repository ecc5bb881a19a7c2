/**
 * Titles of members' badges; the regional `default_title` does without a `prefix`.
 */
export const badges = {
  regional_manager: { title: '{{prefix}} Insider', default_title: 'Regional Insider' },
  national_manager: { title: 'Community Manager' },
  expert: { title: '{{tag}} Expert', text: 'Vetted by vardum' },
};
