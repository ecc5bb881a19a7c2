import { isHebrewOrArabic } from './direction';

const words = (name?: string | null) => name?.trim().split(/\s+/) ?? [];

/** The whole first character: a name may begin with an emoji. In "(Studio)" it is the letter. */
const initial = (word = '') => Array.from(word.replace(/^\p{P}+(?=[\p{L}\p{N}])/u, ''))[0] ?? '';

export function getInitials(name?: string | null) {
  const [first, ...others] = words(name);
  return (initial(first) + initial(others.at(-1))).toUpperCase();
}

export const getFirstName = (name?: string | null) => words(name)[0] ?? '';

export const getLastName = (name?: string | null) => words(name).slice(1).join(' ');

const leftToRightEmbedding = '\u202A';

/** "Dana's"; the mark keeps the ending on the right of a Hebrew or Arabic name. */
export function possesify(name?: string | null) {
  const firstName = getFirstName(name);
  return `${isHebrewOrArabic(firstName) ? leftToRightEmbedding : ''}${firstName}'s`;
}
