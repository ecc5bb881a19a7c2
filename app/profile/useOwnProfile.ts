import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { getProfile } from '@/store/actions/profileActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The signed-in member's profile. Only who has nothing yet has to wait for it, and learns of a failure. */
export function useOwnProfile(userId: string) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ profile }) => profile[userId]?.data) ?? undefined;
  return useOpenedEntity({ known, isKnownWhole: true, load: () => dispatch(getProfile({ userId })) }).entity;
}
