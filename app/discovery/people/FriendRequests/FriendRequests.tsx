import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { Indicator } from '@/components/kit/layout/Indicator';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';
import { privacySettingsTypes } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { countFriendRequests, markAsSeen } from '@/store/actions/friendshipActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { FriendshipRequestComponent } from './FriendshipRequestComponent';

/** The last card is seen to leave before its screen does. */
const FAREWELL = 200;

const openPrivacy = () =>
  navigationService.navigate(screenNames.PrivacySettings, { type: privacySettingsTypes.FRIEND_REQUESTS });

/** Those who have asked for the member's friendship. Nothing is left to do here once all are answered. */
export function FriendRequests({ route: { key } }: Pick<ScreenProps<'FriendRequests'>, 'route'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const count = useAppSelector(({ friendships }) => friendships.friendRequestsNumber);
  // A push may tell of a request before the app has counted it.
  const [isAnswered, setIsAnswered] = useState(false);
  const isOnShow = useIsOnShow();
  const isDone = !count && isAnswered && isOnShow;

  useEffect(() => void dispatch(markAsSeen()), [dispatch]);
  useEffect(() => {
    if (!isDone) return undefined;
    const leaving = setTimeout(() => navigationService.goBack({ key }), FAREWELL);
    return () => clearTimeout(leaving);
  }, [isDone, key]);

  return (
    <View style={styles.screen} testID="friendRequests">
      <Header
        hasBackButton
        isHideSearch
        title={t('friend_requests.title')}
        counter={count > 0 && <Indicator counter={count} />}
        rightComponent={
          <IconButton
            isAwesomeIcon
            name="user-cog"
            weight="solid"
            iconColor="b30"
            aria-label={t('profile.settings.privacy_screen.friend_requests.description')}
            hitSlop={{ left: 15, right: 15, top: 15, bottom: 30 }}
            onPress={openPrivacy}
            testID="friendRequestsPrivacyBtn"
          />
        }
      />
      <View style={styles.list}>
        <InfiniteScroll
          reducerStatePath={slotPath('friendships', 'requests')}
          apiQuery={{ domain: 'friendships', key: 'requests' }}
          ListItemComponent={FriendshipRequestComponent}
          ListEmptyComponent={null}
          onTopFetchAction={() => {
            dispatch(countFriendRequests());
            setIsAnswered(true);
          }}
          onTopFailureAction={() => setIsAnswered(true)}
        />
        {/* The next card moves to where the answered one was. */}
        <ArrivalCover duration={400} content={count} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  list: { flex: 1 },
});
