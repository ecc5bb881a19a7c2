import type { AuthState } from '../slices/auth';

/** How the member is rewarded for friends, and how many have come. A new record each time: select it `shallowEqual`. */
export const getRefProgram = ({ user, appTotals }: Pick<AuthState, 'user' | 'appTotals'>) => ({
  ...(user?.nationalityGroup?.refProgram ?? user?.community?.refProgram),
  referredUsersCount: appTotals?.referredUsersCount,
});
