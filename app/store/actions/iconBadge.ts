import { createQueue } from '@/core/queue';
import { push } from '@/platform/push/push';

import { apiCommand } from '../requests/apiCommand';
import type { AppThunk } from '../thunk';

/** Each change looks at the badge that the one before has left. */
const inTurn = createQueue();

/** The number on the app's icon. The server hears of changes, since its pushes count on from there. */
export const setBadgeNumber =
  (badgeNumber: number): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      if ((await push.getBadge()) === badgeNumber) return;
      push.setBadge(badgeNumber);
      if (badgeNumber === 0) push.clearShown();
      // The request reports its own failure.
      if (getState().auth.user) dispatch(apiCommand('users.setBadgeNumber', { badgeNumber })).catch(() => {});
    });
