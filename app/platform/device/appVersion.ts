/** The version that the stores show; `app.config.ts` puts it into the phones' builds. */
export const appVersion = '1.0.0';
