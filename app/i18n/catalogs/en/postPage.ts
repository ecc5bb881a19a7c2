export const postPage = { input_placeholder: 'Add a comment...', button: 'Send' };
