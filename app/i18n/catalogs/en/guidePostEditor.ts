export const guidePostEditor = { titlePlaceholder: 'Add a Clear Title', textPlaceholder: 'Write something.' };
