export const guidePostEditor = {};
