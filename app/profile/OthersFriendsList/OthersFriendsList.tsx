import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SubHeader } from '@/components/kit/layout/SubHeader';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { useMemberName } from '@/components/shared/entity/people/useMemberName';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { slotPath } from '@/store/slots/paths';

import { subTabs } from './subTabs';

const { MUTUAL_FRIENDS, ALL_FRIENDS } = subTabs;

type Props = ScreenProps<'ViewerFriendsList'>;

/** A member's friends: those in common with the viewer, or all. */
export function OthersFriendsList(props: Props) {
  const userId = useNeededParam(textOf(props.route.params.entityId), props.route);
  return userId === undefined ? null : <FriendsOf {...props} userId={userId} />;
}

function FriendsOf({ navigation, route, userId }: Props & { userId: string }) {
  const { t } = useTexts();
  const { name: givenName, subTab, hideSubHeader = false } = route.params;
  const [activeTab, setActiveTab] = useState(textOf(subTab) ?? MUTUAL_FRIENDS);
  const name = useMemberName(userId, textOf(givenName));
  // The header reads it there.
  useEffect(() => navigation.setParams({ name }), [navigation, name]);

  const rows = {
    renewsOnReturn: true,
    ListItemComponent: UserEntityComponent,
    ListLoadingComponent: <UserEntityLoadingState />,
    ListEmptyComponent: <GenericEmptyState iconName="user-friends" headerText={t('empty_states.users.header')} />,
  };
  return (
    <View style={styles.screen}>
      {!hideSubHeader && (
        <SubHeader
          fullWidth
          tabs={[
            { name: t('profile.others_friends_list.sub_tabs.sub_tab_1'), value: MUTUAL_FRIENDS },
            { name: t('profile.others_friends_list.sub_tabs.sub_tab_2'), value: ALL_FRIENDS },
          ]}
          activeTab={activeTab}
          onTabChange={setActiveTab}
        />
      )}
      {activeTab === ALL_FRIENDS ? (
        <InfiniteScroll
          key={ALL_FRIENDS}
          {...rows}
          reducerStatePath={slotPath('friendships', 'friends')}
          apiQuery={{ domain: 'friendships', key: 'friends', params: { userId } }}
        />
      ) : (
        <InfiniteScroll
          key={MUTUAL_FRIENDS}
          {...rows}
          reducerStatePath={slotPath('friendships', 'mutual')}
          apiQuery={{ domain: 'friendships', key: 'mutual', params: { id: userId } }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
