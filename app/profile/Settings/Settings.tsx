import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/kit/states/Spinner';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { settingsSectionsTypes } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { logout } from '@/shell/session/signOut';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { getSettings } from '@/store/selectors/settings';

import { useOwnProfile } from '../useOwnProfile';
import { EmailRow } from './EmailRow';
import { FeatureFlags } from './FeatureFlags';
import { LegalSection } from './LegalSection';
import { openHelpCenter } from './openHelpCenter';
import { EmailNotificationsSection, NotificationsSection } from './switchSections';
import { useChangeSettings } from './useChangeSettings';
import { useLanguageSheet } from './useLanguageSheet';
import { VersionBox } from './VersionBox';
import { SettingRow } from '../SettingsSection/SettingRow';
import { SettingSwitch } from '../SettingsSection/SettingSwitch';

export function Settings() {
  const user = useAppSelector(selectMember);
  return user?.id ? <OwnSettings key={user.id} userId={user.id} /> : null;
}

const BULLETS = '\u2022'.repeat(8);

function OwnSettings({ userId }: { userId: string }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const member = useAppSelector(selectMember);
  const enableSound = useAppSelector(state => getSettings(state).enableSound);
  const language = useAppSelector(state => getSettings(state).language);
  const changeSettings = useChangeSettings();
  const openLanguages = useLanguageSheet();
  const profile = useOwnProfile(userId);
  if (!profile) return <Spinner />;

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="settingsScrollView">
      <Box>
        <SettingRow isChapter title={t('profile.settings.general.header')} />
        <EmailRow user={profile.user} />
        <SettingRow title={t('profile.settings.general.password')} value={BULLETS} />
        <SettingRow
          hasArrow
          title={t('profile.settings.general.language')}
          value={i18n.getLanguageName(language ?? '')}
          onPress={openLanguages}
          testID="languageRow"
        />
        <SettingSwitch
          title={t('profile.settings.app_sounds')}
          value={enableSound}
          onChange={next => changeSettings({ enableSound: next })}
          testID="enableSound"
        />
      </Box>
      <Section name="notifications" type={settingsSectionsTypes.NOTIFICATIONS} rows={NotificationsSection} />
      <Section
        name="emailNotifications"
        type={settingsSectionsTypes.EMAIL_NOTIFICATIONS}
        rows={EmailNotificationsSection}
      />
      <Section name="legal" type={settingsSectionsTypes.PRIVACY} rows={LegalSection} testID="privacySettingsTab" />
      {isAppAdmin(profile.user) && (
        <Box>
          <SettingRow isChapter title={t('profile.settings.feature_flags.header')} />
          <FeatureFlags />
        </Box>
      )}
      <Box>
        <VersionBox />
      </Box>
      <Box>
        <SettingRow
          hasArrow
          title={t('profile.settings.help_center')}
          onPress={() => member && openHelpCenter(member)}
          testID="helpCenterRow"
        />
      </Box>
      <Box>
        <SettingRow
          title={t('profile.settings.sign_out_button')}
          onPress={() => void dispatch(logout())}
          testID="signOutBtn"
        />
      </Box>
    </ScrollView>
  );
}

const Box = ({ children }: { children: ReactNode }) => <View style={styles.box}>{children}</View>;

type SectionProps = { name: string; type: string; rows: ComponentType; testID?: string };

/** A chapter with a screen of its own. */
function Section({ name, type, rows, testID }: SectionProps) {
  const { t } = useTexts();
  const key = `profile.settings.${name}`;
  const title = t(`${key}.header`, { defaultValue: t(key) });
  const open = () =>
    navigationService.navigate(screenNames.SettingsSection, {
      type,
      title,
      description: t(`${key}.description`, { defaultValue: '' }),
      SectionComponent: rows,
    });
  return (
    <Box>
      <SettingRow isChapter hasArrow title={title} onPress={open} testID={testID ?? `${name}SettingsTab`} />
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  content: { gap: 12, paddingVertical: 12 },
  box: { paddingVertical: 4, backgroundColor: vardumColors.white },
});
