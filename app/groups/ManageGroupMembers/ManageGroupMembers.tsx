import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { useUser } from '@/components/kit/hooks/useUser';
import { SubHeader } from '@/components/kit/layout/SubHeader';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { writePostIn } from '@/components/shared/entity/writePost';
import { Header } from '@/components/shared/headers/Header';
import { UsersSearchField } from '@/components/shared/users/UsersSearchField';
import { isGroupAdmin } from '@/core/groupRoles';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { getGroup } from '@/store/actions/groupActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { MembersTab } from './MembersTab';
import { memberTabs } from './memberTabs';
import { RequestsTab } from './RequestsTab';
import { useMemberMarks } from './useMemberMarks';
import { AddMembersButton } from '../AddMembersButton';

type Props = Pick<ScreenProps<'ManageGroupMembers'>, 'route'>;

/** Where those who run a group look after its members. */
export function ManageGroupMembers({ route }: Props) {
  const groupId = useNeededParam(textOf(route.params.entityId), route);
  return groupId ? <Management groupId={groupId} route={route} /> : null;
}

const { EVERYONE, AWAITING_APPROVAL } = memberTabs;

function Management({ groupId, route: { key, params } }: Props & { groupId: string }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ groups }) => groups.byId[groupId]);
  // A link may have opened the screen, for anybody.
  const { entity: group } = useOpenedEntity({ known, load: () => dispatch(getGroup({ groupId })) });
  const canManage = isGroupAdmin(group?.memberType, useUser());
  const [searchTerm, setSearchTerm] = useState('');
  const [shownTab, setShownTab] = useState<string>(textOf(params.subTab) ?? EVERYONE);
  const marks = useMemberMarks(groupId);

  const { name = '', media } = group ?? {};
  const announce = () =>
    writePostIn(
      { entityType: entityTypes.GROUP, id: groupId, name },
      {
        actorId: groupId,
        actorType: entityTypes.GROUP,
        actorName: name,
        actorThumbnail: media?.thumbnail,
        postType: postTypes.GROUP_ANNOUNCEMENT,
        isPickerHidden: true,
        // The group shows it.
        onCreated: () => navigationService.goBack({ key }),
      },
    );

  const isClosed = (params.privacyType ?? group?.privacyType) === groupPrivacyType.PRIVATE;
  const list = { groupId, searchTerm, marks };
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        testIdPrefix="ManageGroupMembers"
        title={t('groups.group_members.screen_header')}
        rightComponent={canManage && <AddMembersButton groupId={groupId} />}
      />
      {canManage && (
        <View style={styles.announcement}>
          <TextButton secondary roundedDesign size="big" iconName="page-post" onPress={announce}>
            {t('groups.edit.manage_group_members.group_announcement_button')}
          </TextButton>
        </View>
      )}
      <UsersSearchField placeholder={t('groups.group_members.search_placeholder')} onSearch={setSearchTerm} />
      {canManage && isClosed && (
        <SubHeader
          fullWidth
          tabs={[
            { name: t('groups.group_members.sub_tabs.sub_tab_1'), value: EVERYONE },
            {
              name: t('groups.group_members.sub_tabs.sub_tab_2'),
              value: AWAITING_APPROVAL,
              showRedDotIndicator: Number(group?.pendingCount) > 0,
            },
          ]}
          activeTab={shownTab}
          onTabChange={setShownTab}
        />
      )}
      {canManage && isClosed && shownTab === AWAITING_APPROVAL ? (
        <RequestsTab {...list} />
      ) : (
        <MembersTab {...list} canManage={canManage} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  announcement: { flexDirection: 'row', paddingTop: 15, paddingHorizontal: 15, paddingBottom: 5 },
});
