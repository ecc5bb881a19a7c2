import { useState } from 'react';

import { resetAllThemeItems } from '@/store/actions/savingActions';
import { useAppDispatch } from '@/store/hooks';

/** What a screen of collections shows at the moment. Another choice loads its things anew. */
export function useThemeChoice<Choice>(first: Choice) {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState(first);
  const choose = (next: Choice) => {
    if (next === chosen) return;
    dispatch(resetAllThemeItems());
    setChosen(next);
  };
  return [chosen, choose] as const;
}
