export const imageUpload = {};
