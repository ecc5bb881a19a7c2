import { appConfig } from '@/core/config/appConfig';
import { vardumColors } from '@/core/tokens';
import { privacySettingsTypes } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { useChangeSettings } from './useChangeSettings';
import { SettingRow } from '../SettingsSection/SettingRow';
import { usePrivacy } from '../usePrivacy';

const openWebPage = (page: string) =>
  navigationService.navigate(screenNames.WebView, { url: `${appConfig.web.url}/${page}` });

/** Who may ask for the member's friendship, the terms, and the way out. */
export function LegalSection() {
  const { t } = useTexts();
  const changeSettings = useChangeSettings();
  const { friendRequests = [] } = usePrivacy();
  const word = (key: string) => t(`profile.settings.legal.${key}`);

  const openFriendRequests = () =>
    navigationService.navigate(screenNames.PrivacySettings, {
      type: privacySettingsTypes.FRIEND_REQUESTS,
      onChangePrivacy: chosen => changeSettings({ privacy: { friendRequests: chosen } }),
    });
  return (
    <>
      <SettingRow
        hasArrow
        title={word('friend_requests_header')}
        value={friendRequests.map(value => word(`friend_requests.${value}`)).join('\n')}
        onPress={openFriendRequests}
        testID="friendRequestsPrivacy"
      />
      <SettingRow hasArrow title={word('privacy_policy')} onPress={() => openWebPage('privacy')} />
      <SettingRow hasArrow title={word('terms_of_service')} onPress={() => openWebPage('terms')} />
      <SettingRow
        title={t('profile.settings.delete_account_button')}
        color={vardumColors.red}
        onPress={() => navigationService.navigate(screenNames.DeleteAccount)}
        testID="deleteAccountBtn"
      />
    </>
  );
}
