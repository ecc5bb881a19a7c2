import { useRef } from 'react';

import {
  enrichInputTextWithMentionsList,
  enrichTextWithQuillMentions,
} from '@/components/shared/mentions/mentionUtils';
import { escape } from '@/core/collections';
import type { Mention } from '@/core/records/search';
import { findEditorMentions } from '@/core/text/richText';
import { updateMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { getTextWithMentions, removeMarkup, type Written } from './sentText';
import { selectWithRichText } from '../postTypeRules';

/** A text as a field holds it. In a plain one, the mentions stand beside it. */
type FieldText = { text: Written['text']; mentionsList: Mention[] };

/** The text for the field of another type, which may have no markup, or need it. */
function convertText(state: StoreState, { postType, text }: Written): FieldText {
  if (!text) return { text, mentionsList: [] };
  if (selectWithRichText(state, postType))
    return enrichInputTextWithMentionsList({ text: removeMarkup(text), mentions: findEditorMentions(text) });

  const mentions = state.mentions.mentionsList.map(({ entity: { id, objectID, name, entityType } }) => ({
    entityType,
    entity: { id: objectID ?? id, name },
  }));
  const stored = escape(getTextWithMentions(state, { postType, text }) ?? '');
  return { text: enrichTextWithQuillMentions({ text: stored.replaceAll('\n', '<br>'), mentions }), mentionsList: [] };
}

/** Converts a text on its way from type to type. One that nobody touches there comes back as it was. */
export function useTextConversion() {
  const dispatch = useAppDispatch();
  const last = useRef<{ from: FieldText; to: FieldText }>(undefined);
  return (written: Written, nextType: string) =>
    dispatch((_, getState) => {
      const state = getState();
      const { text } = written;
      if (selectWithRichText(state, written.postType) === selectWithRichText(state, nextType)) return text;
      const { current: before } = last;
      const to = before && before.to.text === text ? before.from : convertText(state, written);
      last.current = { from: { text, mentionsList: state.mentions.mentionsList }, to };
      dispatch(updateMentionsList(to.mentionsList));
      return to.text;
    });
}
