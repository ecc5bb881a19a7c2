import {
  enrichInputTextWithMentionsList,
  enrichTextWithQuillMentions,
} from '@/components/shared/mentions/mentionUtils';
import { escape } from '@/core/collections';
import { findEditorMentions } from '@/core/text/richText';
import { updateMentionsList } from '@/store/actions/mentionActions';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

import type { Drafts, FieldText } from './drafts';
import { getTextWithMentions, removeMarkup, type Written } from './sentText';
import { selectWithRichText } from '../postTypeRules';

/** The text for a field of the other kind, which has no markup, or needs it. */
function convert(state: StoreState, { postType, text }: Written): FieldText {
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

/** Converts the text on its way to another type. One that nobody touches there comes back as it was. */
export const convertText =
  (drafts: Drafts, type: string): AppThunk<Drafts> =>
  (dispatch, getState) => {
    const { form, converted } = drafts;
    const state = getState();
    if (selectWithRichText(state, form.postType) === selectWithRichText(state, type)) return drafts;
    const from = { text: form.text, mentionsList: state.mentions.mentionsList };
    const to = converted && converted.to.text === form.text ? converted.from : convert(state, form);
    dispatch(updateMentionsList(to.mentionsList));
    return { ...drafts, form: { ...form, text: to.text }, converted: { from, to } };
  };
