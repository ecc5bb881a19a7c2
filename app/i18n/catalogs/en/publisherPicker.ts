export const publisherPicker = { title: 'Post As' };
