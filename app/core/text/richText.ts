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

const attributes = '(?:[^">]|"[^"]*")*';

// An outer element with the mention's data around two inner ones; the editor and the app space their tags differently.
const mentionElements = new RegExp(
  `<span\\b(${attributes}\\bdata-denotation-char=${attributes})>\\s*<span\\b${attributes}>\\s*` +
    `<span\\b${attributes}>\\s*@\\s*</span>[^<]*</span>\\s*</span>`,
  'gi',
);

const readAttribute = (elementAttributes: string, name: string) =>
  new RegExp(`\\b${name}="([^"]*)"`, 'i').exec(elementAttributes)?.[1] ?? '';

/** Writes the editor's mention elements as the tokens in which a text is stored, "@user:ID". */
export const editorMentionsConvertor = (richText: string, withValue?: boolean) =>
  richText.replace(mentionElements, (_element, data: string) => {
    const token = `@${readAttribute(data, 'data-entity-type')}:${readAttribute(data, 'data-id')}`;
    return withValue ? `${token}:${readAttribute(data, 'data-value')}` : token;
  });

export const getTrimmedTextWithMentionEntities = (richText: string, withValue?: boolean) =>
  editorMentionsConvertor(richText, withValue).trim();

const lineEnds = /<\/p>|<\/?br\s*\/?>/gi;

/** Every rich text passes here before it is sent, or measured as plain text. */
export function sanitizeRichText({
  text,
  shouldStripRichtext = true,
}: {
  text?: string | null;
  shouldStripRichtext?: boolean;
}) {
  const withTokens = getTrimmedTextWithMentionEntities(text ?? '');
  const clean = shouldStripRichtext
    ? sanitizeText({ text: withTokens.replace(lineEnds, '\r\n') })
    : sanitizeText({
        text: withTokens,
        allowedTags: ALLOWED_RICH_TEXT_TAGS,
        allowedAttributes: allowedRichTextAttributes,
      });
  return clean.trim();
}
