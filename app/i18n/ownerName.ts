import { getFirstName, possesify } from '@/core/text/names';

import { i18n } from './i18n';
import { getLanguage } from './messages';

/** "Maya's" for the titles of her lists; languages other than English say whose they are in their own words. */
export const getOwnerName = (name?: string | null) =>
  getLanguage(i18n.getLocale()) === 'en' ? possesify(name) : getFirstName(name);
