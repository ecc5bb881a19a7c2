import { startCase } from '@/core/collections';

export { plural, singular } from 'pluralize';

export const capitalizeFirstLetter = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** "marketPlace" reads "Market Place". */
export const addSpaceOnCapitalsAndCapitalize = (text = '') =>
  capitalizeFirstLetter(text)
    .replace(/(\w)([A-Z])/g, '$1 $2')
    .trim();

export const toLowerStartCase = (text = '') => startCase(text.toLowerCase());

export const snakeToCamel = (text: string) => text.replace(/_(\w)/g, (_match, letter: string) => letter.toUpperCase());
