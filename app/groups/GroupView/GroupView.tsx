import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useReturn } from '@/components/kit/hooks/useReturn';
import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { Header } from '@/components/shared/headers/Header';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { groupType as groupTypes } from '@/core/vocabulary/groups';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { deleteGroup, getGroup, setGroupLastVisit } from '@/store/actions/groupActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { GroupCreatedModal } from './GroupCreatedModal';
import { GroupPage } from './GroupPage';
import { GroupLoadingState, TopicLoadingState } from './loadingStates';
import { TopicPage } from './TopicPage';
import { useGroupMenu } from './useGroupMenu';

type Props = Pick<ScreenProps<'GroupView'>, 'route'>;

/** The page of a group, or of a topic. */
export function GroupView({ route }: Props) {
  const groupId = useNeededParam(textOf(route.params.entityId), route);
  return groupId === undefined ? null : <OpenedGroup key={groupId} groupId={groupId} route={route} />;
}

function OpenedGroup({ groupId, route: { key, params } }: Props & { groupId: string }) {
  const dispatch = useAppDispatch();
  const known = useAppSelector(({ groups }) => groups.byId[groupId]);
  const [isNew, setIsNew] = useState(Boolean(params.showGroupCreatedModal));

  useEffect(() => void dispatch(setGroupLastVisit({ groupId })), [dispatch, groupId]);

  const { entity: group, reload } = useOpenedEntity({
    known,
    // Records of lists have no totals.
    isKnownWhole: known?.totals !== undefined,
    load: () => dispatch(getGroup({ groupId })),
    onOpened: ({ name }) =>
      analytics.viewEvents
        .entityView({
          screenName: screenNames.GroupView,
          origin: params.origin ?? params.previousScreenName,
          originType: params.originType,
          entityId: groupId,
          entityName: name,
        })
        .dispatch(),
  });
  // Posts, members and requests come and go on the screens that lie over it.
  useReturn(() => void reload());

  const isTopic = (params.groupType ?? group?.groupType ?? groupTypes.TOPIC) === groupTypes.TOPIC;
  return (
    <View style={styles.screen}>
      {/* Without them, the rest of the group is still to come. */}
      {group?.totals !== undefined ? (
        <LoadedGroup
          {...{ group, isTopic, params }}
          onRefresh={reload}
          onClose={() => navigationService.goBack({ key })}
        />
      ) : (
        <>
          {/* The menu will stand there. */}
          <Header hasBackButton rightComponent={<View />} />
          {isTopic ? (
            <TopicLoadingState />
          ) : (
            <GroupLoadingState isGroupMember={Boolean(params.isGroupMember || group?.memberType)} />
          )}
        </>
      )}
      <GroupCreatedModal show={isNew} onClose={() => setIsNew(false)} />
    </View>
  );
}

type LoadedProps = {
  group: GroupRecord;
  isTopic: boolean;
  params: Props['route']['params'];
  onRefresh: () => Promise<void>;
  onClose: () => void;
};

function LoadedGroup({ group, isTopic, params, onRefresh, onClose }: LoadedProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [isAskedToDelete, setIsAskedToDelete] = useState(false);
  const openMenu = useGroupMenu({ group, onDelete: () => setIsAskedToDelete(true), onLeft: onClose });

  const untilOnShow = useUntilOnShow();
  const remove = async () => {
    setIsAskedToDelete(false);
    await dispatch(deleteGroup({ groupId: group.id }));
    await untilOnShow();
    onClose();
  };
  return (
    <>
      <Header
        hasBackButton
        rightComponent={
          <IconButton name="more-horizontal" iconSize={28} onPress={openMenu} testID="groupMoreOptionsBtn" />
        }
      />
      {isTopic ? (
        <TopicPage topic={group} initialSubTag={textOf(params.subTag)} />
      ) : (
        <GroupPage
          group={group}
          initialFeed={textOf(params.subTab)}
          firstPostId={textOf(params.firstPostId)}
          openMenu={openMenu}
          onRefresh={onRefresh}
        />
      )}
      <DeleteModal
        show={isAskedToDelete}
        headerText={t('groups.view.delete_modal.header')}
        bodyText={t('groups.view.delete_modal.body')}
        onDelete={remove}
        onCancel={() => setIsAskedToDelete(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.white } });
