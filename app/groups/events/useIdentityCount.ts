import { useEffect, useState } from 'react';

import { entityTypes } from '@/core/vocabulary/content';
import { getUserHookedEntities } from '@/store/actions/memberActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Members host events as themselves or as one of their pages. */
export const ownedEntities = { ownedEntitiesTypes: [entityTypes.GROUP, entityTypes.PAGE] };

/** How many there are to choose a host from, as it was last known. Who hosts as a page needs no choice. */
export function useIdentityCount({ isNeeded = true } = {}) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ users }) => users.hookedEntities.data);
  const [identities, setIdentities] = useState(known);
  if (known && known !== identities) setIdentities(known);

  useEffect(() => {
    // Without them the host stays; the failure has been reported.
    if (isNeeded) dispatch(getUserHookedEntities(ownedEntities)).catch(() => {});
  }, [dispatch, isNeeded]);

  return identities?.length ?? 0;
}
