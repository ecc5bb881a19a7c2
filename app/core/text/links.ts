import { Autolinker, type AutolinkerConfig } from 'autolinker';

export const MAX_CHARS_FOR_LINK_PREVIEW = 40;

/** The room that a shortened link leaves for its ellipsis. */
export const LINK_PREVIEW_ELIPSIS_LENGTH = 3;

/** "We moved home.It was great" names no site: a sentence has ended, and the next one stands too close. */
const isEndOfSentence = (address: string) => /^(?!www\.)[^/:?#]*\p{Ll}\.\p{Lu}[^./:?#]*([/:?#]|$)/u.test(address);

/** Most texts hold neither a dot inside a word nor a number to call. Finding links in one takes milliseconds on a phone. */
const mayHoldLink = /\.[\p{L}\p{N}]|:\/\/|\d[\d\s().-]{5,}\d/u;

/** A replacement function among the options decides itself what a link shows. */
export function enrichTextWithLinks(text: string, { replaceFn, ...options }: AutolinkerConfig = {}) {
  if (!mayHoldLink.test(text)) return text;
  return Autolinker.link(text, {
    truncate: { length: MAX_CHARS_FOR_LINK_PREVIEW, location: 'end' },
    ...options,
    replaceFn: match => (match.type === 'url' && isEndOfSentence(match.getMatchedText()) ? false : replaceFn?.(match)),
  });
}

/** Web addresses that are the text of a link, as short as those of the links made here. */
export const shortenAddresses = (text: string) =>
  enrichTextWithLinks(text, {
    replaceFn: match => {
      const shown = match.getAnchorText();
      if (match.type !== 'url') return false;
      return shown.length > MAX_CHARS_FOR_LINK_PREVIEW
        ? `${shown.slice(0, MAX_CHARS_FOR_LINK_PREVIEW - LINK_PREVIEW_ELIPSIS_LENGTH)}…`
        : shown;
    },
  });
