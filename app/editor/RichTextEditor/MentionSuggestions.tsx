import { useEffect, useEffectEvent } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { getMentionText, type Selection } from '@/components/shared/mentions/mentionRanges';
import type { Mention } from '@/core/records/search';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { clearSearchMentions, searchMentions } from '@/store/actions/mentionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** So long nothing is typed before the search begins. */
const PAUSE = 500;

type Props = {
  text: string;
  selection?: Selection;
  onMentionSelected: (mention: Mention) => void;
  onFinishSearchWithResults: () => void;
};

/** Offers whom or what the member may mean by the letters after an "@". */
export function MentionSuggestions({ text, selection, onMentionSelected, onFinishSearchWithResults }: Props) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { results, isSearching } = useAppSelector(state => state.mentions.searchMentions);
  const typed = selection && getMentionText(text.slice(0, selection.end));

  const search = useEffectEvent((query: string) => {
    const { id, regionIds } = user?.nationalityGroup ?? {};
    void dispatch(searchMentions(query, 0, user?.community?.id, id, regionIds));
  });
  useEffect(() => {
    if (!typed) return;
    const timer = setTimeout(search, PAUSE, typed);
    return () => {
      clearTimeout(timer);
      dispatch(clearSearchMentions());
    };
  }, [typed, dispatch]);

  const hasFound = !isSearching && Boolean(results?.length);
  const finish = useEffectEvent(onFinishSearchWithResults);
  useEffect(() => {
    if (hasFound) finish();
  }, [hasFound]);

  if (!hasFound && !isSearching) return null;
  return <SearchMentionsResults onSelect={onMentionSelected} />;
}
