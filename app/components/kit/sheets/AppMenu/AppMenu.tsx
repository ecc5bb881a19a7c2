import { useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { toggleAppMenu } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCanViewDeals } from '@/store/selectors/dealVisibility';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

import { AppMenuHeader } from './AppMenuHeader';
import { AppMenuRow } from './AppMenuRow';
import { getMenuItems } from './menuItems';
import { useUser } from '../../hooks/useUser';
import { hasNativeDriver } from '../../layout/nativeDriver';
import { ModalWindow } from '../ModalWindow';

const ARRIVAL = 400;

/** The menu may have gone while it slid away, and toggling it would bring it back. */
const hideAppMenu = (): AppThunk => (dispatch, getState) => {
  if (getState().general.isAppMenuShown) dispatch(toggleAppMenu());
};

/** The sheet that leads from the member's picture at home to everything that is theirs. */
export function AppMenu() {
  const { t } = useTexts();
  const isShown = useAppSelector(({ general }) => general.isAppMenuShown);
  const canViewDeals = useAppSelector(selectCanViewDeals);
  const user = useUser();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const isClosing = useRef(false);

  const open = () => {
    isClosing.current = false;
    const slide = { toValue: 0, duration: ARRIVAL, easing: Easing.out(Easing.quad), useNativeDriver: hasNativeDriver };
    Animated.timing(offset, slide).start(({ finished }) => {
      if (finished) analytics.viewEvents.screenView({ screenName: 'AppMenu', origin: 'Home' }).dispatch();
    });
  };
  /** The first press decides: another one while the sheet slides away does nothing. */
  const close = (andThen?: () => void) => {
    if (isClosing.current) return;
    isClosing.current = true;
    const slide = { toValue: height, duration: 300, useNativeDriver: hasNativeDriver };
    Animated.timing(offset, slide).start(({ finished }) => {
      if (finished) dispatch(hideAppMenu());
    });
    andThen?.();
  };
  const openProfile = () =>
    close(() => navigationService.navigateToProfile({ entityId: user?.id, fromAppMenu: true }, { tabReset: true }));

  return (
    <ModalWindow isOpen={isShown} fades={false} arrival={ARRIVAL} onShow={open} onBack={() => close()}>
      <View style={styles.backdrop}>
        <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
          <AppMenuHeader user={user} onPressProfile={openProfile} onPressClose={() => close()} />
          <ScrollView contentContainerStyle={styles.rows} testID="appMenuScrollView">
            {getMenuItems({ user, canViewDeals }).map(({ textKey, screen, params, ...row }) => (
              <AppMenuRow
                key={textKey}
                {...row}
                text={t(`appMenu.${textKey}`)}
                onPress={() => close(() => navigationService.navigate(screen, { ...params, fromAppMenu: true }))}
              />
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, paddingTop: 45, overflow: 'hidden', backgroundColor: vardumColors.paleBlack },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: vardumColors.white,
  },
  rows: { paddingHorizontal: 15, paddingTop: 25 },
});
