/** The small community that the local backend keeps in memory. */
export const createWorld = () => ({
  demoAccount: { email: 'maya@example.com', password: 'welcome1' },
});

export type World = ReturnType<typeof createWorld>;
