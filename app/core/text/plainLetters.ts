/** Accents and other small signs, and whatever is no letter or digit. */
const ignored = /\p{Diacritic}|\p{Script=Inherited}|[^\p{L}\p{M}\p{N}]/gu;

/** What a search compares, so that "etats unis" finds "États-Unis". In capitals "ß" is "SS". */
export const toPlainLetters = (text: string) => text.normalize('NFD').replace(ignored, '').toUpperCase();
