import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { mapValues } from '@/core/collections';
import type { UserSettings } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { snackbarTypes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { showSnackbar } from '@/store/actions/generalActions';
import { changeSettings } from '@/store/actions/settingsActions';
import { useAppDispatch } from '@/store/hooks';
import { getSettings } from '@/store/selectors/settings';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { Answers } from './Answers';
import { LeavingPage } from './LeavingPage';
import { SettingsBox } from './SettingsBox';

type Props = { turnOffFlags: readonly ('notifications' | 'emails')[] };

/** Home takes a moment to arrive, and the snackbar lies over it. */
const ARRIVAL = 250;

/** Every switch that there is, off. */
const allOff = (switches: UserSettings['notifications' | 'emailNotifications'] = {}) =>
  mapValues(switches, () => false);

const turnOff =
  ({ turnOffFlags }: Props): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [pushEnabled, emailEnabled] = [!turnOffFlags.includes('notifications'), !turnOffFlags.includes('emails')];
    const { notifications, emailNotifications } = getSettings(getState());
    const saving = dispatch(
      changeSettings({
        ...(!pushEnabled && { notifications: allOff(notifications) }),
        ...(!emailEnabled && { emailNotifications: allOff(emailNotifications) }),
      }),
    );
    analytics.actionEvents.changeNotificationsSettings({ pushEnabled, emailEnabled }).dispatch();
    navigationService.resetToHomePage();
    await Promise.all([saving, delayInMilliseconds(ARRIVAL)]);
    dispatch(showSnackbar({ snackbarType: snackbarTypes.SETTINGS }, { dismissAfter: 5000 }));
  };

/** Switches off what was too much. */
export function TurnOffStep({ turnOffFlags }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { submit: confirm } = useSubmit(() => dispatch(turnOff({ turnOffFlags })));
  const word = (key: string) => t(`profile.settings.delete_account.turn_off_flags.${key}`);
  return (
    <LeavingPage title={word('title')} text={word('info')}>
      {turnOffFlags.includes('notifications') && (
        <SettingsBox title={word('all_notifications')} icons={['bell-slash']} />
      )}
      {turnOffFlags.includes('emails') && <SettingsBox title={word('vardum_emails')} icons={['envelope-open-text']} />}
      <Answers
        confirmText={word('confirm')}
        cancelText={word('cancel')}
        confirmColor={vardumColors.green}
        onConfirm={() => void confirm()}
        onCancel={() => navigationService.goBack()}
        testID="deletePermanetlyAccountBtn"
      />
    </LeavingPage>
  );
}
