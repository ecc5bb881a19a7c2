import { Parser } from 'htmlparser2';
import sanitizeHtml from 'sanitize-html';

import { ALLOWED_RICH_TEXT_TAGS } from './richTextTags';

const allowedRichTextAttributes = {
  a: ['href', 'target', 'class'],
  img: ['src'],
  span: ['data-id', 'data-entity-type', 'data-value'],
  blockquote: ['class'],
};

const allowedSchemes = ['http', 'https', 'mailto', 'vardum'];

type SanitizeOptions = {
  text?: string | null;
  allowedTags?: string[];
  allowedAttributes?: Record<string, string[]>;
};

/** The result is still HTML: characters may stand as entities. */
export const sanitizeText = ({ text, allowedTags = [], allowedAttributes = {} }: SanitizeOptions) =>
  sanitizeHtml(text ?? '', { allowedTags, allowedAttributes, allowedSchemes });

type Mention = { start: number; data: Record<string, string>; text: string; openTags: number };

const writeToken = (data: Mention['data'], withValue?: boolean) =>
  ['data-entity-type', 'data-id', ...(withValue ? ['data-value'] : [])].map(name => data[name] ?? '').join(':');

/**
 * Writes the editor's mention elements as the tokens in which a text is stored, "@user:ID". A mention is an element with
 * the data of its entity, around others that show "@" and the name; all else stays as it is written.
 */
export function editorMentionsConvertor(richText: string, withValue?: boolean) {
  let converted = '';
  let end = 0;
  let mention: Mention | undefined;

  const parser = new Parser({
    onopentag(_tag, data) {
      if ('data-denotation-char' in data) mention = { start: parser.startIndex, data, text: '', openTags: 0 };
      else if (mention) mention.openTags += 1;
    },
    ontext(text) {
      if (mention) mention.text += text;
    },
    onclosetag(_tag, isImplied) {
      if (!mention) return;
      if (mention.openTags > 0) {
        mention.openTags -= 1;
        return;
      }
      if (!isImplied && mention.text.trim().startsWith('@')) {
        converted += `${richText.slice(end, mention.start)}@${writeToken(mention.data, withValue)}`;
        end = parser.endIndex + 1;
      }
      mention = undefined;
    },
  });
  parser.end(richText);
  return converted + richText.slice(end);
}

/** Whom the editor's mention elements stand for. */
export function findEditorMentions(richText: string) {
  const found: { entityType?: string; entity: { id?: string; name?: string } }[] = [];
  const parser = new Parser({
    onopentag(_tag, data) {
      if (!('data-denotation-char' in data)) return;
      found.push({ entityType: data['data-entity-type'], entity: { id: data['data-id'], name: data['data-value'] } });
    },
  });
  parser.end(richText);
  return found;
}

const lineEnds = /<\/p>|<\/?br\s*\/?>/gi;

/** Every rich text passes here before it is sent, or measured as plain text. */
export function sanitizeRichText({
  text,
  shouldStripRichtext = true,
}: {
  text?: string | null;
  shouldStripRichtext?: boolean;
}) {
  const withTokens = editorMentionsConvertor(text ?? '');
  const clean = shouldStripRichtext
    ? sanitizeText({ text: withTokens.replace(lineEnds, '\r\n') })
    : sanitizeText({
        text: withTokens,
        allowedTags: ALLOWED_RICH_TEXT_TAGS,
        allowedAttributes: allowedRichTextAttributes,
      });
  return clean.trim();
}
