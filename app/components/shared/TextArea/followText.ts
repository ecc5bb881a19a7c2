import { clearSearchMentions, searchMentions, updateMentionsList } from '@/store/actions/mentionActions';
import type { AppThunk } from '@/store/thunk';

import {
  getMentionText,
  getUpdatedMentionListAfterMentionAdd,
  getUpdatedMentionsListAfterTextChange,
  type Selection,
} from '../mentions/mentionRanges';

export type Written = { text: string; cursorPosition: number };

/** Looks for whom the member may mean, unless less than this has already found nobody. */
const searchWhatIsTyped =
  (typed: string): AppThunk =>
  (dispatch, getState) => {
    const { auth, mentions } = getState();
    const { query, resultsHits } = mentions.searchMentions;
    if (resultsHits === 0 && query && typed.startsWith(query)) return;
    const { community, nationalityGroup } = auth.user ?? {};
    void dispatch(searchMentions(typed, 0, community?.id, nationalityGroup?.id, nationalityGroup?.regionIds));
  };

type Change = { oldText: string; newText: string; selectionBeforeChange: Selection; selectionAfterChange: Selection };

/** After each change of the text: its mentions keep their places, and what stands after an "@" may be looked for. */
export const followChange =
  (change: Change, withSearch: boolean): AppThunk<Written> =>
  (dispatch, getState) => {
    const { mentionsList: mentions, searchMentions: search } = getState().mentions;
    let written: Written = { text: change.newText, cursorPosition: change.selectionAfterChange.end };
    if (mentions.length) {
      const { newMentions, changedText, cursorPosition } = getUpdatedMentionsListAfterTextChange({
        ...change,
        mentions,
      });
      dispatch(updateMentionsList(newMentions));
      written = { text: changedText, cursorPosition };
    }
    if (!withSearch) return written;
    const typed = getMentionText(written.text.slice(0, written.cursorPosition));
    if (typed) dispatch(searchWhatIsTyped(typed));
    else if (search.query !== null) dispatch(clearSearchMentions());
    return written;
  };

/** Writes the mention that was just chosen into the text. */
export const placeChosenMention =
  ({ text, cursorPosition }: Written): AppThunk<Written> =>
  (dispatch, getState) => {
    const { mentionsList: mentions } = getState().mentions;
    const placed = getUpdatedMentionListAfterMentionAdd({ mentions, text, cursorPosition });
    if (placed.newMentionsList !== mentions) dispatch(updateMentionsList(placed.newMentionsList));
    return { text: placed.changedText, cursorPosition: placed.cursorPosition };
  };
