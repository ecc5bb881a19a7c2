import { overlaySettings } from '@/core/userSettings';

import type { StoreState } from '../state';

/** As the member has left them, also while the server is still to hear of it. A new record each time. */
export const getSettings = ({ auth }: Pick<StoreState, 'auth'>) =>
  overlaySettings(auth.user?.settings, auth.unsavedSettings);
