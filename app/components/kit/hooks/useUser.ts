import { useAppSelector } from '@/store/hooks';

/** The signed-in member. */
export const useUser = () => useAppSelector(({ auth }) => auth.user);

export const useUserCommunityId = () => useAppSelector(({ auth }) => auth.user?.community?.id);
export const useUserNationalityGroup = () => useAppSelector(({ auth }) => auth.user?.nationalityGroup);
export const useUserNationalityGroupId = () => useAppSelector(({ auth }) => auth.user?.nationalityGroup?.id);
