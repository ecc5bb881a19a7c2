/** The tabs of a closed group's members, as routes name them. */
export const memberTabs = { EVERYONE: 'Members', AWAITING_APPROVAL: 'Member Requests' } as const;
