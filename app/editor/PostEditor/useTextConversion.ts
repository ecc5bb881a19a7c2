import { useRef } from 'react';

import { enrichTextWithQuillMentions } from '@/components/shared/mentions/mentionUtils';
import { escape, unescape } from '@/core/collections';
import { sanitizeText } from '@/core/text/richText';
import { useAppDispatch } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { getTextWithMentions, type Written } from './sentText';
import { selectWithRichText } from '../postTypeRules';

const lineEnds = /<\/(?:p|li|h\d|blockquote)>|<br\s*\/?>/gi;

/** The text for the field of another type, which may have no markup, or need it. */
function convertText(state: StoreState, { postType, text }: Written) {
  if (!text) return text;
  if (selectWithRichText(state, postType)) return unescape(sanitizeText({ text: text.replace(lineEnds, '\n') })).trim();

  const mentions = state.mentions.mentionsList.map(({ entity: { id, objectID, name, entityType } }) => ({
    entityType,
    entity: { id: objectID ?? id, name },
  }));
  const stored = escape(getTextWithMentions(state, { postType, text }) ?? '');
  return enrichTextWithQuillMentions({ text: stored.replaceAll('\n', '<br>'), mentions });
}

type Text = Written['text'];

/** Converts a text on its way from type to type. One that nobody touches there comes back as it was. */
export function useTextConversion() {
  const dispatch = useAppDispatch();
  const last = useRef<{ from: Text; to: Text }>(undefined);
  return (written: Written, nextType: string) =>
    dispatch((_, getState) => {
      const state = getState();
      const { text } = written;
      if (selectWithRichText(state, written.postType) === selectWithRichText(state, nextType)) return text;
      const to = last.current?.to === text ? last.current?.from : convertText(state, written);
      last.current = { from: text, to };
      return to;
    });
}
