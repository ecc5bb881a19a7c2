import { isAppAdmin } from '@/core/roles';
import { dealsVisibleToType } from '@/core/vocabulary/deals';

import { getStore } from '../publishedStore';
import type { AuthState } from '../slices/auth';

/** The community decides who sees deals; an administrator can switch them on for themselves. */
export function selectCanViewDeals({ auth }: { auth: Pick<AuthState, 'user' | 'featureFlags'> }): boolean {
  const { user, featureFlags } = auth;
  const visibleTo = user?.nationalityGroup?.featureFlags?.dealsVisibleTo;
  if (visibleTo === dealsVisibleToType.ALL) return true;
  if (isAppAdmin(user)) {
    return (
      visibleTo === dealsVisibleToType.ADMINS ||
      visibleTo === dealsVisibleToType.EXPERTS_AND_ADMINS ||
      Boolean(featureFlags.canViewDeals)
    );
  }
  return visibleTo === dealsVisibleToType.EXPERTS_AND_ADMINS && (user?.totals?.ownedPages ?? 0) > 0;
}

/** For code outside the screen tree; components select, so that they follow changes. */
export const canViewDeals = () => selectCanViewDeals(getStore().getState());
