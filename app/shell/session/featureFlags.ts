import { flags } from '@/core/storage/storedItems';
import type { StoreAction } from '@/store/actionTypes';

type Flags = Record<string, boolean>;

export const addFeatureFlagsFromServer = (serverFlags?: Flags): StoreAction => ({
  type: 'UPDATE_SERVER_FEATURE_FLAGS',
  payload: serverFlags,
});

/** The member's own choice wins over the server's, on this device. */
export function changeFeatureFlag({ flag, flagState }: { flag: string; flagState: boolean }): StoreAction {
  // The stored item reports a failed write; the choice holds for this run all the same.
  flags.update({ [flag]: flagState }).catch(() => {});
  return { type: 'CHANGE_FEATURE_FLAG', payload: { flag, flagState } };
}
