import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';
import { getRefProgram } from '@/store/selectors/refProgram';

/** How the member is rewarded for bringing friends, and whether screens speak of it. */
export function useReferralProgram() {
  const program = useAppSelector(({ auth }) => getRefProgram(auth), shallowEqual);
  const isTriedOut = useAppSelector(({ auth }) => Boolean(auth.featureFlags.enableReferralProgram));
  return {
    ...program,
    /** One that has ended still holds for the friends who have come. */
    isShown: Boolean(program.active || program.referredUsersCount) || isTriedOut,
    currencyCode: useAppSelector(selectCurrencyCode),
  };
}
