import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { setConnection } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { BaseHeaderSnackbar } from './snackbars/BaseHeaderSnackbar';
import { watchConnection } from './watchConnection';

/** How long the member reads that the connection is back. */
const FAREWELL = 2000;

/**
 * Keeps the store's `isOnline` in step with the device, and tells the member, above the screen, when the connection goes
 * and returns.
 */
export function ConnectionHeader() {
  const { t } = useTexts();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const dispatch = useAppDispatch();
  const [isDeviceOnline, setIsDeviceOnline] = useState(isOnline);
  const [showConnectionMessage, setShowConnectionMessage] = useState(false);

  const watch = useEffectEvent(() =>
    watchConnection(isDeviceOnline, online => {
      setIsDeviceOnline(online);
      if (!online) setShowConnectionMessage(true);
    }),
  );
  useEffect(() => watch(), []);

  // A reset of the store, as at sign-out, takes the device for online.
  useLayoutEffect(() => {
    if (isOnline !== isDeviceOnline) dispatch(setConnection({ online: isDeviceOnline }));
  }, [isOnline, isDeviceOnline, dispatch]);

  useEffect(() => {
    if (!isDeviceOnline) return;
    const timer = setTimeout(() => setShowConnectionMessage(false), FAREWELL);
    return () => clearTimeout(timer);
  }, [isDeviceOnline]);

  return (
    <BaseHeaderSnackbar
      makesRoom
      isVisible={showConnectionMessage}
      onClickClose={() => setShowConnectionMessage(false)}
      style={[styles.bar, isOnline ? styles.online : styles.offline]}>
      <Text medium size={15} lineHeight={20} letterSpacing={0.2} color={vardumColors.white} style={styles.text}>
        {t(isOnline ? 'header.online_toast' : 'header.offline_toast')}
      </Text>
    </BaseHeaderSnackbar>
  );
}

const styles = StyleSheet.create({
  // As low as its text, since the screen gives up its room.
  bar: { minHeight: 0 },
  online: { backgroundColor: vardumColors.green },
  offline: { backgroundColor: vardumColors.red },
  // Leaves room for the close button.
  text: { flexShrink: 1, marginRight: 30 },
});
