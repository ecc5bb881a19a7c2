/** The member as whom developers look at the app. */
export const demoAccount = { email: 'maya@example.com', password: 'welcome1' };
