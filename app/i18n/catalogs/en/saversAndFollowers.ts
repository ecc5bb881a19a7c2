export const saversAndFollowers = { title: 'Savers & Followers', tabs: { savers: 'Saved', followers: 'Followers' } };
