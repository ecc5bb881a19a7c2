import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Text } from '@/components/kit/texts/Text';
import { appConfig } from '@/core/config/appConfig';
import { getVersionBuildNumber, getVersionNumber } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { updates } from '@/platform/updates/updates';
import { Logger } from '@/telemetry/log/Logger';

import { SettingRow } from '../SettingsSection/SettingRow';

type UpdateStatus = 'checking' | 'downloading' | 'available' | 'no_update';

/** Which app this is. A press on its build looks for a newer one, and the next press takes that. */
export function VersionBox() {
  const { t } = useTexts();
  const [status, setStatus] = useState<UpdateStatus>();
  const { updateDeploymentKey: deploymentKey } = appConfig;

  // After a failure the last words stay, and the next press tries again.
  const report = (err: unknown) => Logger.error({ message: 'Failed to look for an update', err });
  const { submit: manageUpdateState } = useSubmit(async () => {
    if (status === 'available') {
      setStatus('downloading');
      await updates.install({ deploymentKey });
      return;
    }
    setStatus('checking');
    setStatus((await updates.check({ deploymentKey })) ? 'available' : 'no_update');
  }, report);
  return (
    <>
      <SettingRow title={t('profile.settings.app_version')} value={getVersionNumber()} />
      <SettingRow
        title={t('profile.settings.build_version')}
        value={String(getVersionBuildNumber())}
        onPress={() => void manageUpdateState()}
        testID="buildVersionRow"
      />
      {status && (
        <Text alignLocale size={14} lineHeight={18} color={vardumColors.pinkishRed} style={styles.status}>
          {t(`profile.settings.update_status.${status}`)}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ status: { marginTop: -8, paddingHorizontal: 15, paddingBottom: 12 } });
