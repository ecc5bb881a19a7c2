import { useEffect, useState } from 'react';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import type { Mention } from '@/core/records/search';
import { clearMentionsList, clearSearchMentions, updateMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';

export type Draft = {
  text: string;
  /** Where the text names somebody. */
  mentions: Mention[];
};

export const emptyDraft: Draft = { text: '', mentions: [] };

type DraftState = readonly [draft: Draft, change: (makeNext: (draft: Draft) => Draft) => void];

const getMentions: AppThunk<Mention[]> = (_dispatch, getState) => getState().mentions.mentionsList;

/** Puts words before others, in a line of their own. */
function putBefore(first: Draft, second: Draft): Draft {
  if (!first.text || !second.text) return first.text ? first : second;
  const start = `${first.text}\n`;
  const move = (index?: number) => (index === undefined ? index : index + start.length);
  const moved = second.mentions.map(mention => ({
    ...mention,
    startIndex: move(mention.startIndex),
    endIndex: move(mention.endIndex),
  }));
  return { text: start + second.text, mentions: [...first.mentions, ...moved] };
}

/**
 * The words that a field with mentions holds. The store has one list of mentions, for the field on show: each field
 * keeps its own and puts it there when its screen comes back. A state from outside may outlive the field.
 */
export function useDraft(initial = emptyDraft, outerState?: DraftState) {
  const dispatch = useAppDispatch();
  const isOnShow = useIsOnShow();
  const ownState = useState(initial);
  const [draft, setDraft] = outerState ?? ownState;

  useEffect(() => {
    if (isOnShow) dispatch(clearSearchMentions());
  }, [dispatch, isOnShow]);
  useEffect(() => {
    if (isOnShow) dispatch(updateMentionsList(draft.mentions));
  }, [dispatch, isOnShow, draft.mentions]);

  return {
    draft,
    /** Mentions are offered here, not in a field below this screen. */
    isOnShow,
    change: (text: string): Draft => {
      const changed = { text, mentions: dispatch(getMentions) };
      setDraft(() => changed);
      return changed;
    },
    clear: () => {
      setDraft(() => emptyDraft);
      dispatch(clearMentionsList());
    },
    /** What came back stands before what has been written since. */
    restore: (returned: Draft) => setDraft(since => putBefore(returned, since)),
  };
}
