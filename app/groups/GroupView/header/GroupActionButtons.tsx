import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { GroupRulesModal } from '@/components/shared/entity/groups/GroupRulesModal';
import { writePostIn } from '@/components/shared/entity/writePost';
import { uniq, without } from '@/core/collections';
import type { GroupRecord } from '@/core/records/community';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { isClosed } from '../../privacy';
import { useMembership } from '../useMembership';

type Props = {
  group: GroupRecord;
  isAdmin: boolean;
  openMenu: () => void;
  onPostCreated?: () => void;
};

const { MEMBER, PENDING, NOT_MEMBER, INVITED } = groupRoleTypes;

/** What members may write there, the first shown first. */
function getPostTypes(group: GroupRecord, isAdmin: boolean) {
  const offered = group.defaults?.allowedPostTypes?.[isClosed(group) ? 'private' : 'public']?.admin ?? [];
  const allowed = isAdmin ? without(offered, postTypes.PROMOTION) : (group.allowedPostTypes ?? []);
  return uniq([postTypes.STATUS_UPDATE, ...allowed]);
}

/** What the viewer can do next: join, write, or look after the group. */
export function GroupActionButtons({ group, isAdmin, openMenu, onPostCreated }: Props) {
  const { t } = useTexts();
  const { memberType, name, rules } = group;

  const text = (key: string) => t(`groups.view.action_buttons.${key}`);
  const edit = () => navigationService.navigate(screenNames.GroupEdit, { data: group });
  const showRules = () =>
    navigationService.navigate(screenNames.GroupRules, { name, rules, openActionSheet: openMenu });
  const write = () =>
    writePostIn(
      { ...group, entityType: entityTypes.GROUP },
      { onCreated: onPostCreated, customPostTypesList: getPostTypes(group, isAdmin) },
    );

  const isOutside = memberType === NOT_MEMBER || memberType === PENDING;
  const joinTexts: Record<string, string> = {
    [INVITED]: text('accept_invite'),
    [NOT_MEMBER]: text('join'),
    [PENDING]: text('pending_approval'),
  };
  const joinText = isAdmin ? isOutside && t('posts.actions.join') : joinTexts[memberType ?? ''];
  return (
    <View style={styles.row} testID="groupActions">
      {isAdmin && (
        <Button secondary iconName="pencil" onPress={edit} testID="editGroupBtn">
          {text('edit')}
        </Button>
      )}
      {!isAdmin && memberType === MEMBER && Boolean(rules) && (
        <Button secondary iconName="badge-check" onPress={showRules} testID="editGroupBtn">
          {text('rules')}
        </Button>
      )}
      {(isAdmin || memberType === MEMBER) && (
        <Button iconName="plus-circle" onPress={write} testID="groupPostBtn">
          {text('post')}
        </Button>
      )}
      {joinText && <JoinButton group={group} isAdmin={isAdmin} text={joinText} />}
    </View>
  );
}

const Button = (props: ComponentProps<typeof TextButton>) => (
  <TextButton roundedDesign size="semiBig" isAwesomeIcon iconWeight="solid" iconSize={16} {...props} />
);

type JoinProps = { group: GroupRecord; isAdmin: boolean; text: string };

/** Joins after the rules, where the group has some; takes a request back at once. */
function JoinButton({ group, isAdmin, text }: JoinProps) {
  const { canJoin, toggle, join, isBusy } = useMembership(group);
  const [areRulesShown, setAreRulesShown] = useState(false);
  const closeRules = () => setAreRulesShown(false);
  const isPending = group.memberType === PENDING;

  const accept = async () => {
    if (isAdmin) await join();
    else toggle();
    closeRules();
  };
  return (
    <>
      <Button
        secondary={isPending}
        active={isPending}
        busy={isBusy}
        onPress={canJoin && group.rules ? () => setAreRulesShown(true) : toggle}>
        {text}
      </Button>
      <GroupRulesModal show={areRulesShown} id={group.id} rules={group.rules} onAccept={accept} onClose={closeRules} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
