/** The browser loads the font of Android phones (`platform/fonts/phoneFont`). */
export const systemFont = 'Roboto, sans-serif';
