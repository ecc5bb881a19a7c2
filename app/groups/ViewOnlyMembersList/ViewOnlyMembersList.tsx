import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/shared/headers/Header';
import { UsersList } from '@/components/shared/users/UsersList';
import { isGroupManager } from '@/core/groupRoles';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { shownMembersPath } from '@/store/slots/paths';

import { AddMembersButton } from '../AddMembersButton';

/** The members of a group, or the followers of a topic, to look at. */
export function ViewOnlyMembersList({ route }: ScreenProps<'ViewOnlyMembersList'>) {
  const { t } = useTexts();
  const groupId = useNeededParam(textOf(route.params.entityId), route);
  if (!groupId) return null;
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        title={t('groups.group_members.screen_header')}
        rightComponent={route.params.memberAllowedToAdd && <AddMembersButton groupId={groupId} />}
      />
      <UsersList
        reducerStatePath={shownMembersPath(groupId)}
        apiQuery={{ domain: 'groups', key: 'getMembers', params: { groupId } }}
        showBadgeCheck={({ contextData }) => isGroupManager(contextData?.memberType)}
        badgeProps={{ name: 'star', color: vardumColors.white, size: 10 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
