const MAX_WORD_LENGTH = 8;

export const trimEndString = (text: string, suffix: string) =>
  text.endsWith(suffix) ? text.slice(0, text.length - suffix.length) : text;

const shortenWord = (word: string) => {
  const characters = Array.from(word);
  return characters.length > MAX_WORD_LENGTH ? `${characters.slice(0, MAX_WORD_LENGTH).join('')}..` : word;
};

export const shortenLongWords = (text: string) => text.split(' ').map(shortenWord).join(' ');

/** "Dana, Noa + 3" */
export function arrayToStringWithComma(elements: readonly string[] = [], maximum: number) {
  const shown = elements.slice(0, maximum).join(', ');
  const others = elements.length - maximum;
  return others > 0 ? `${shown} + ${others}` : shown;
}
