import indefinite from 'indefinite';
import pluralize from 'pluralize';

const frenchLinkWord = (name: string) => {
  if (pluralize(name) === name) return 'Aux';
  return 'AEIOUY'.includes(name.charAt(0).toUpperCase()) ? 'En' : 'Au';
};

/** The word that French and English put before the name of a place or nationality. */
export const linkWordBefore = (name: string, locale: string) => {
  if (locale === 'fr') return frenchLinkWord(name);
  if (locale === 'en') return indefinite(name, { articleOnly: true });
  return '';
};
