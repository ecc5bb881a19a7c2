export const saveModal = {};
