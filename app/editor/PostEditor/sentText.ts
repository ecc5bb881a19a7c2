import { getTrimmedTextWithMentionEntities } from '@/components/shared/mentions/mentionUtils';
import { unescape } from '@/core/collections';
import { editorMentionsConvertor, sanitizeRichText, sanitizeText } from '@/core/text/richText';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

import { selectWithRichText } from '../postTypeRules';

export type Written = { postType?: string; text?: string | null };

/** The written text as it is stored, with tokens in place of the names. */
export function getTextWithMentions(state: StoreState, { postType, text }: Written) {
  if (!text) return text;
  return selectWithRichText(state, postType)
    ? sanitizeRichText({ text, shouldStripRichtext: false })
    : getTrimmedTextWithMentionEntities(text, state.mentions.mentionsList);
}

const lineEnds = /<\/(?:p|li|h\d|blockquote)>|<br\s*\/?>/gi;

/** A rich text without its markup, and with tokens for whom it mentions. */
export const removeMarkup = (text: string) =>
  unescape(sanitizeText({ text: editorMentionsConvertor(text).replace(lineEnds, '\n') })).trim();

export const getPlainText =
  ({ postType, text }: Written): AppThunk<string> =>
  (_, getState) =>
    text && selectWithRichText(getState(), postType) ? removeMarkup(text) : (text ?? '');
