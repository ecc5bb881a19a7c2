import { sanitizeText } from '@/core/text/richText';
import { ALLOWED_RICH_TEXT_TAGS, keepTyped } from '@/core/text/richTextTags';

/** What a text of others may bring into the editor: the tags that texts are stored with, and its own mentions. */
export const cleanContent = (html: string) =>
  sanitizeText({
    text: keepTyped(html),
    allowedTags: ALLOWED_RICH_TEXT_TAGS,
    allowedAttributes: { a: ['href'], img: ['src'], span: ['class', 'data-*'] },
  });
