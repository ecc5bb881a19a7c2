/** The member as whom developers look at the app. */
export const demoAccount = { email: 'maya@example.com', password: 'welcome1' };

/** Others, by their names in the tables: every member has such an account. */
export const getAccount = (name: string | null) =>
  name ? { ...demoAccount, email: `${name}@example.com` } : demoAccount;

/** Those who see more, less or something else than the demo member. */
export const otherAccounts = 'dana (administrator), rotem (runs a group), noa (neither), efrat (Hebrew)';
