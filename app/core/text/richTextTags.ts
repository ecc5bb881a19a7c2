/** What members' rich text may keep; the server's stored posts rely on this list. */
export const ALLOWED_RICH_TEXT_TAGS = [
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'p',
  'ul',
  'ol',
  'li',
  'strong',
  'b',
  'br',
  'em',
  'u',
  's',
  'blockquote',
  'a',
  'img',
  'span',
  'div',
];

/** The quoted ones may hold brackets: a mention tells the name of "We <3 Berlin". */
const attributes = '\\s[^<>"]*(?:"[^"]*"[^<>"]*)*';

/** Neither opens nor closes one of the tags: "if a <b then" doesn't, for nothing ends it. */
const typedBracket = new RegExp(`<(?!/?(${ALLOWED_RICH_TEXT_TAGS.join('|')})(${attributes}|/?)>)`, 'gi');

/** Begins no character's name. */
const typedAmpersand = /&(?!#?\w+;)/g;

/** Texts are stored as markup, or just as they were typed. Here nothing that was typed is taken for markup, and lost. */
export const keepTyped = (text: string) => text.replace(typedAmpersand, '&amp;').replace(typedBracket, '&lt;');
