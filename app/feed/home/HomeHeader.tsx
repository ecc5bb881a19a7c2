import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Header } from '@/components/shared/headers/Header';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { getConnectedAcounts } from '@/shell/session/memberDetails';
import { toggleAppMenu } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';
import type { AppThunk } from '@/store/thunk';

import { ChatHeaderButton } from './header/ChatHeaderButton';
import { HomeFilters } from './HomeFilters';

const openConnectedAccounts = (): AppThunk<Promise<void>> => async dispatch => {
  const connectedAccounts = await dispatch(getConnectedAcounts());
  if (connectedAccounts.length === 0) return;
  navigationService.navigate(screenNames.ConnectedUsersList, { connectedAccounts, isSoundEnabled: false });
};

/** The app's menu on one side, on the other the chat, and the search between them. */
export function HomeHeader() {
  const isRightToLeft = useIsRightToLeft();
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const menu = <MenuButton />;
  const buttons = (
    <View style={[turnedRow(isRightToLeft), styles.buttons]}>
      {isAdmin && <HomeFilters />}
      <ChatHeaderButton />
    </View>
  );
  return (
    <Header
      withShadow={false}
      withBorderBottom={false}
      leftComponent={isRightToLeft ? buttons : menu}
      rightComponent={isRightToLeft ? menu : buttons}
      backgroundColor={vardumColors.paleGreyTwo}
      style={styles.header}
    />
  );
}

function MenuButton() {
  const dispatch = useAppDispatch();
  const user = useUser();
  return (
    <Avatar
      showBadge
      isAwesomeIcon
      size="medium1"
      entityId={user?.id}
      name={user?.name}
      themeColor={user?.themeColor}
      thumbnail={user?.media?.thumbnail}
      badgeWrapperStyle={styles.badge}
      iconName="bars"
      iconSize={10}
      iconColor={vardumColors.b30}
      onPress={() => dispatch(toggleAppMenu())}
      // A failure has been reported, and opens nothing.
      onLongPress={() => void dispatch(openConnectedAccounts()).catch(() => {})}
      testID="appMenuBtn"
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 15 },
  buttons: { gap: 25 },
  badge: { ...commonStyles.tinyShadow, left: 21, top: 21, width: 18, height: 18, borderRadius: 9 },
});
