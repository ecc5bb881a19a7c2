import { misc } from '@/core/storage/storedItems';
import { updateAnnotations } from '@/store/actions/generalActions';
import type { AppThunk } from '@/store/thunk';

/** What has been explained on this device isn't explained again after the sign-in. */
export const restoreAnnotations = (): AppThunk<Promise<void>> => async dispatch => {
  // A failed read has been reported by the stored item.
  const device = await misc.get().catch(() => null);
  dispatch(updateAnnotations(device?.annotations));
};
