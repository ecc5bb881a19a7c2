/** The friends that the viewer has in common with a member, or all of the member's. */
export const subTabs = { MUTUAL_FRIENDS: 'Mutual', ALL_FRIENDS: 'All Friends' } as const;
