import { useEffect } from 'react';

import { getProfile } from '@/store/actions/profileActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The name of the member whom a screen is about. Whoever opens it knows the name; a link brings the id alone. */
export function useMemberName(userId: string, given?: string): string | undefined {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ profile }) => profile[userId]?.data?.user.name);
  const name = given ?? known ?? undefined;
  const isUnknown = name === undefined;
  useEffect(() => {
    // The request reports its own failure, and the screen does without the name.
    if (isUnknown) dispatch(getProfile({ userId })).catch(() => {});
  }, [dispatch, isUnknown, userId]);
  return name;
}
