export const saversAndFollowers = {};
