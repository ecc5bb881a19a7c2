import type { UserSettings } from '@/core/records/member';
import { changeSettings } from '@/store/actions/settingsActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

/** The settings travel with the administrators' flags. */
export function useChangeSettings() {
  const dispatch = useAppDispatch();
  return (changes: UserSettings) =>
    void dispatch(changeSettings(changes, { withFeatureFlags: true })).catch(tellFailure);
}
