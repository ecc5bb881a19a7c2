export const imagePicker = {};
