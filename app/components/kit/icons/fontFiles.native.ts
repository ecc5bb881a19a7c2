/** The phones' apps are built with the fonts inside (`app.config.ts`). */
export const fontFiles = {};
