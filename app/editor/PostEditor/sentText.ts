import { getTrimmedTextWithMentionEntities } from '@/components/shared/mentions/mentionUtils';
import { sanitizeRichText } from '@/core/text/richText';
import type { StoreState } from '@/store/state';

import { selectWithRichText } from '../postTypeRules';

export type Written = { postType?: string; text?: string | null };

/** The written text as it is stored, with tokens in place of the names. */
export function getTextWithMentions(state: StoreState, { postType, text }: Written) {
  if (!text) return text;
  return selectWithRichText(state, postType)
    ? sanitizeRichText({ text, shouldStripRichtext: false })
    : getTrimmedTextWithMentionEntities(text, state.mentions.mentionsList);
}
