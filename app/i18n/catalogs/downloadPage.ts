import { appConfig } from '@/core/config/appConfig';

/** Where a member gets the newest app; one text of every language ends with it. */
export const downloadPage = `${appConfig.web.url}/download`;
