import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { giveTakeTypes, postSubTypes, postTypes, realEstateTypes } from '@/core/vocabulary/content';
import type { Texts } from '@/i18n/useTexts';

type Board = { postType?: string; postSubType?: string | null };

function getKey(tag: string, { postType, postSubType }: Board) {
  if (postType === postTypes.JOB) return `post_editor.job.categories.${tag}`;
  if (postType === postTypes.REAL_ESTATE) {
    const side = postSubType === postSubTypes.OFFERING ? 'buy' : 'sell';
    return `post_editor.real_estate.tag_labels.${tag === realEstateTypes.BUY_SELL ? side : tag}`;
  }
  if (postType === postTypes.GIVE_TAKE && Object.values<string>(giveTakeTypes).includes(tag)) {
    return `post_editor.give_take.tag_labels.${tag === giveTakeTypes.PRICE ? 'price' : tag}`;
  }
  return `shared.tags.${tag}`;
}

/** What a tag is called on its board. */
export const getTagName = ({ t }: Texts, tag: string, board: Board = {}) =>
  t(getKey(tag, board), { defaultValue: addSpaceOnCapitalsAndCapitalize(tag) });
