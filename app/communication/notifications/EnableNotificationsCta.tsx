import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { useAppStateEffect } from '@/components/kit/hooks/useAppStateEffect';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { castShadow, commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import type { originTypes } from '@/core/vocabulary/analytics';
import type { ValueOf } from '@/core/vocabulary/tables';
import { useTexts } from '@/i18n/useTexts';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';
import { pushService } from '@/shell/session/pushService';
import { analytics } from '@/telemetry/analytics';

type Props = {
  title?: string;
  subtitle?: string;
  buttonText?: string;
  isWithClose?: boolean;
  isWithShadow?: boolean;
  isSmall?: boolean;
  originType?: ValueOf<typeof originTypes>;
  style?: StyleProp<ViewStyle>;
};

const texts = 'communication_center.notifications.turn_on_notifications_cta';

/** Offers to turn notifications on, for as long as the phone doesn't show the app's. */
export function EnableNotificationsCta({
  title: givenTitle,
  subtitle,
  buttonText,
  isWithClose = false,
  isWithShadow = false,
  isSmall = false,
  originType,
  style,
}: Props) {
  const { t } = useTexts();
  const user = useUser();
  const [isShown, setIsShown] = useState(false);

  /** Only a press may ask the member; otherwise the phone is merely looked at. */
  const isNeeded = async ({ isForced }: { isForced: boolean }) => {
    const isGranted = await PermissionsHelper.requestPermissionConditionally(PermissionsHelper.types.notification, {
      actionText: t('communication_center.notifications.notifications_permission_reason'),
      requestOnlyUndetermined: !isForced,
    });
    if (!isGranted) return true;
    const token = (await pushService.getPushToken()) ?? (user && (await pushService.register(user)));
    return token ? false : isShown;
  };
  const { submit: turnOn, isBusy } = useSubmit(async () => {
    analytics.actionEvents.clickOnEnableNotificationsPopup({ originType }).dispatch();
    setIsShown(await isNeeded({ isForced: true }));
  });

  const look = useEffectEvent(() => void isNeeded({ isForced: false }).then(setIsShown));
  const { appState } = useAppStateEffect(() => {});
  const isAway = appState === 'inactive' || appState === 'background';
  useEffect(() => {
    if (!isAway) look();
  }, [isAway]);

  if (!isShown) return null;
  const title = givenTitle ?? t(`${texts}.header`);
  const isRightToLeft = isRTL(title);
  return (
    <View
      style={[styles.box, isSmall && styles.smallBox, isWithShadow && styles.shadow, style]}
      testID="enableNotificationsCta">
      <Text center bold size={isSmall ? 15 : 16} style={isWithClose && styles.besideClose}>
        {title}
      </Text>
      <Text
        center
        size={isSmall ? 13 : 16}
        lineHeight={isSmall ? 18 : 22}
        color={vardumColors[isSmall ? 'b30' : 'b70']}>
        {subtitle ?? t(`${texts}.text`)}
      </Text>
      <TextButton
        size="large"
        busy={isBusy}
        onPress={() => void turnOn()}
        style={styles.button}
        customStyle={commonStyles.greenBtnShadow}
        testID="enableNotificationsButton">
        {buttonText ?? t(`${texts}.button`)}
      </TextButton>
      {isWithClose && (
        <IconButton
          name="close"
          size="small"
          iconSize={13}
          iconColor="b60"
          hitSlop={uiConstants.BTN_HITSLOP_15}
          onPress={() => setIsShown(false)}
          style={[styles.close, isRightToLeft ? styles.left : styles.right]}
          testID="closeEnableNotifications"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 6,
    paddingTop: 10,
    paddingBottom: 15,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.white,
  },
  smallBox: { gap: 3, paddingTop: 15 },
  shadow: castShadow(vardumColors.boxShadow, 8, 5),
  besideClose: { paddingHorizontal: 20 },
  button: { marginTop: 6 },
  close: { position: 'absolute', top: 10 },
  left: { left: 10 },
  right: { right: 10 },
});
