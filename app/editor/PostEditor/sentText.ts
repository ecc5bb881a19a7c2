import {
  enrichTextWithQuillMentions,
  getTrimmedTextWithMentionEntities,
} from '@/components/shared/mentions/mentionUtils';
import { escape, unescape } from '@/core/collections';
import { sanitizeRichText, sanitizeText } from '@/core/text/richText';
import type { StoreState } from '@/store/state';

import { selectWithRichText } from '../postTypeRules';

type Written = { postType?: string; text?: string | null };

/** The written text as it is stored, with tokens in place of the names. */
export function getTextWithMentions(state: StoreState, { postType, text }: Written) {
  if (!text) return text;
  return selectWithRichText(state, postType)
    ? sanitizeRichText({ text, shouldStripRichtext: false })
    : getTrimmedTextWithMentionEntities(text, state.mentions.mentionsList);
}

const lineEnds = /<\/(?:p|li|h\d|blockquote)>|<br\s*\/?>/gi;

/** The text for the field of another type, which may have no markup, or need it. */
export function moveText(state: StoreState, { postType, text }: Written, nextType: string) {
  const isRich = selectWithRichText(state, postType);
  if (!text || isRich === selectWithRichText(state, nextType)) return text;
  if (isRich) return unescape(sanitizeText({ text: text.replace(lineEnds, '\n') })).trim();

  const mentions = state.mentions.mentionsList.map(({ entity: { id, objectID, name, entityType } }) => ({
    entityType,
    entity: { id: objectID ?? id, name },
  }));
  const stored = escape(getTextWithMentions(state, { postType, text }) ?? '');
  return enrichTextWithQuillMentions({ text: stored.replaceAll('\n', '<br>'), mentions });
}
