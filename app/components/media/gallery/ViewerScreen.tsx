import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { hasCloseButton?: boolean; hidesStatusBar?: boolean; children: ReactNode };

/** The dark screen on which pictures and videos are looked at. */
export function ViewerScreen({ hasCloseButton = true, hidesStatusBar = false, children }: Props) {
  const { t } = useTexts();
  const isOnShow = useIsOnShow();
  return (
    <View style={styles.screen}>
      {isOnShow && <StatusBar style="light" hidden={hidesStatusBar} />}
      {children}
      {hasCloseButton && (
        <IconButton
          name="close"
          iconSize={22}
          iconColor="white"
          hitSlop={uiConstants.BTN_HITSLOP_15}
          aria-label={t('common.buttons.close')}
          onPress={() => navigationService.goBack()}
          testID="BackBtn"
          style={styles.close}
        />
      )}
      <ArrivalCover duration={300} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: vardumColors.realBlack },
  close: {
    position: 'absolute',
    left: 15,
    top: uiConstants.HEADER_BUTTONS_TOP,
    borderRadius: 15,
    // White pictures come up to here.
    backgroundColor: vardumColors.halfRealBlack,
  },
});
