export const publisherPicker = {};
