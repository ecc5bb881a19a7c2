import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { RouteParams } from '@/shell/navigation/routeParams';

import { LeavingPage } from './LeavingPage';
import { PALE_RED } from './looks';
import { SettingsBox } from './SettingsBox';

const goOn = (choice: RouteParams['DeleteAccountConfirmation']) =>
  navigationService.navigate(screenNames.DeleteAccountConfirmation, choice);

const stay = { borderColor: vardumColors.green, titleColor: vardumColors.green };
const leave = { borderColor: vardumColors.red, titleColor: vardumColors.red, iconsColor: 'red' } as const;

/** Whoever wants to leave may only have had too many messages. */
export function DeleteAccount() {
  const { t } = useTexts();
  const textsOf = (choice: string) => ({
    title: t(`profile.settings.delete_account.${choice}.title`),
    text: t(`profile.settings.delete_account.${choice}.text`),
  });
  return (
    <LeavingPage title={t('profile.settings.delete_account.title')} text={t('profile.settings.delete_account.text')}>
      <SettingsBox
        {...stay}
        {...textsOf('disableNotifications')}
        icons={['bell-slash']}
        onPress={() => goOn({ turnOffFlags: ['notifications'] })}
        testID="disableNotificationsBoxBtn"
      />
      <SettingsBox
        {...stay}
        {...textsOf('disableNotificationsAndEmails')}
        icons={['envelope-open-text', 'bell-slash']}
        onPress={() => goOn({ turnOffFlags: ['notifications', 'emails'] })}
        testID="disableNotificationsAndEmailsBoxBtn"
      />
      <SettingsBox
        {...leave}
        {...textsOf('delete')}
        boxColor={PALE_RED}
        icons={['heart-broken']}
        onPress={() => goOn({ deleteAccount: true })}
        testID="deleteMyAccountBoxBtn"
      />
    </LeavingPage>
  );
}
