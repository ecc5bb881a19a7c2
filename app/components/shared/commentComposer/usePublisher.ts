import { useEffect, useEffectEvent, useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import type { ActorRecord } from '@/core/records/common';
import { commentAs } from '@/core/storage/storedItems';
import { apiDefaults } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { getOwnedPages } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

// Storage and requests report their own failures; the member writes in their own name then.
const inBackground = (work: Promise<unknown>) => void work.catch(() => {});

/** As whom the member comments: as themselves or as one of their pages, whichever they chose last. */
export function usePublisher() {
  const dispatch = useAppDispatch();
  const user = useUser();
  const pages = useAppSelector(state => state.pages.owned.data);
  const [chosen, setChosen] = useState<ActorRecord | null>();

  const load = useEffectEvent(() => {
    inBackground(commentAs.get().then(stored => setChosen(current => current ?? stored)));
    if (user && !pages) inBackground(dispatch(getOwnedPages({ userId: user.id })));
  });
  useEffect(() => load(), []);

  const choose = (publisher: ActorRecord) => {
    setChosen(publisher);
    inBackground(commentAs.set(publisher));
  };

  // The page may have gone to somebody else since. A full first page may have others behind it.
  const isLost = pages && pages.length < apiDefaults.pagination.perPage && !pages.some(({ id }) => id === chosen?.id);
  const page = chosen && chosen.id !== user?.id && !isLost ? chosen : undefined;
  const member: ActorRecord | null = user && {
    id: user.id,
    name: user.name,
    media: user.media,
    themeColor: user.themeColor,
    type: entityTypes.USER,
  };
  return {
    publisher: page ? { ...page, type: page.type ?? entityTypes.PAGE } : member,
    hasPages: Boolean(pages?.length),
    choose,
  };
}
