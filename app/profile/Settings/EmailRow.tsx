import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { UserRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';

import { SettingRow } from '../SettingsSection/SettingRow';

type Props = { user: Pick<UserRecord, 'email' | 'isEmailVerified'> };

/** The member's address, and whether it is proved to be theirs. */
export function EmailRow({ user: { email = '', isEmailVerified } }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [sentTo, setSentTo] = useState<string>();

  const verifyEmail = () => {
    setSentTo(email);
    dispatch(apiCommand('users.verifyEmail', { emailToValidate: email })).catch((error: unknown) => {
      setSentTo(undefined);
      tellFailure(error);
    });
  };
  const { key, icon, color, onPress } = isEmailVerified
    ? { key: 'verified', icon: 'check-circle', color: vardumColors.green, onPress: undefined }
    : sentTo === email
      ? { key: 'verification_sent', icon: 'arrow-alt-circle-right', color: vardumColors.b60, onPress: undefined }
      : { key: 'non_verified', icon: 'exclamation-circle', color: vardumColors.red, onPress: verifyEmail };
  const text = t(`profile.settings.general.email_verification.${key}`);
  return (
    <>
      <SettingRow
        hasArrow
        title={t('profile.settings.general.email')}
        value={email}
        onPress={() => navigationService.navigate(screenNames.ChangeEmail)}
        testID="changeEmailRow"
      />
      <Touchable
        disabled={!onPress}
        role={onPress ? 'button' : undefined}
        onPress={onPress}
        style={[turnedRow(isRTL(text)), styles.state]}
        testID="emailVerification">
        <AwesomeIcon name={icon} weight="solid" size={14} color={color} />
        <Text size={14} lineHeight={18} color={color}>
          {text}
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  state: { gap: 6, marginTop: -8, paddingHorizontal: 15, paddingBottom: 12 },
});
