import { i18n } from '@/i18n/i18n';
import { updateUserLanguage } from '@/shell/session/memberDetails';
import { refreshUser } from '@/shell/session/memberState';
import { openActionSheet } from '@/store/actions/generalActions';
import { changeSettings } from '@/store/actions/settingsActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

/** The interface speaks the new language at once; the server hears of it before it is asked about the member. */
const changeLanguage =
  (language: string): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(updateUserLanguage({ locale: language }));
    await dispatch(changeSettings({ language }, { withFeatureFlags: true }));
    await dispatch(refreshUser());
    analytics.actionEvents.updateProfileLanguage(language).dispatch();
  };

/** Offers all languages, each in its own words. */
export function useLanguageSheet() {
  const dispatch = useAppDispatch();
  return () =>
    dispatch(
      openActionSheet({
        options: i18n.languagesDescriptorArray.map(({ id, text, icon }) => ({
          id,
          text: text ?? id,
          picture: icon,
          shouldClose: true,
          action: () => void dispatch(changeLanguage(id)).catch(tellFailure),
        })),
        hasCancelButton: true,
      }),
    );
}
