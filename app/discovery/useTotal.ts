import { useState } from 'react';

import { useOwnSlot } from '@/components/lists/InfiniteScroll/useOwnSlot';
import type { PagedList } from '@/store/actions/pagedListActions';

/** How many there are in a list. While it is asked for something else, the old number stays. */
export function useTotal(list: PagedList) {
  const { data, totalCount } = useOwnSlot(list);
  const [known, setKnown] = useState(totalCount);
  if (data && totalCount !== known) setKnown(totalCount);
  return data ? totalCount : known;
}
