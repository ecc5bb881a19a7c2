import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { EnhancedHeader } from '@/components/shared/headers/EnhancedHeader';
import { isGroupAdmin, isInsider } from '@/core/groupRoles';
import images from '@/core/images';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { GroupActionButtons } from './GroupActionButtons';
import { GroupCoverImage } from './GroupCoverImage';
import { GroupDescription } from './GroupDescription';
import { GroupHighlights } from './GroupHighlights';
import { GroupManagers } from './GroupManagers';
import { GroupMembersAvatars } from './GroupMembersAvatars';
import { cardStyles, COVER_HEIGHT } from './measures';
import { PendingApprovalsBar } from './PendingApprovalsBar';
import { openMembersList, openMembersManagement } from '../../openMembers';
import { isClosed } from '../../privacy';

type Props = {
  group: GroupRecord;
  openMenu: () => void;
  onPostCreated?: () => void;
};

/** The card of a group: what it is, who is in it, and what the viewer may do there. */
export function GroupHeader({ group, openMenu, onPostCreated }: Props) {
  const { p } = useTexts();
  const user = useUser();
  const { memberType, membersCount = 0, hideMemberList = false, headerItems = [], totals } = group;
  const isAdmin = isGroupAdmin(memberType, user);
  const isInside = isInsider(memberType);
  const areMembersShown = isInside || !hideMemberList;

  const openMembers = () => (isAdmin ? openMembersManagement(group) : openMembersList(group));
  return (
    <View style={styles.header}>
      <Background address={group.media?.url} />
      <View style={cardStyles.card}>
        <GroupCoverImage group={group} isAdmin={isAdmin} />
        <View style={styles.titles}>
          <Touchable disabled={!isAdmin && !areMembersShown} onPress={openMembers} testID="groupMembersCount">
            <Text center size={13} lineHeight={18} color={vardumColors.b60}>
              {p(membersCount, `groups.view.${isClosed(group) ? 'private' : 'public'}_group_label`)}
            </Text>
          </Touchable>
          <Text bold center size={24} lineHeight={30} color={vardumColors.b30} role="heading" testID="groupName">
            {group.name}
          </Text>
        </View>
        {!isInside && <GroupManagers managers={group.manager} />}
        <GroupDescription group={group} isAdmin={isAdmin} />
        {areMembersShown && <GroupMembersAvatars group={group} onPress={openMembers} />}
        {isAdmin && <PendingApprovalsBar group={group} />}
        <GroupActionButtons group={group} isAdmin={isAdmin} openMenu={openMenu} onPostCreated={onPostCreated} />
        {isInside && (isAdmin || group.hasHighlights) && <GroupHighlights group={group} isAdmin={isAdmin} />}
      </View>
      {(isInside || !isClosed(group)) && headerItems.length > 0 && (
        <EnhancedHeader contextId={group.id} totals={totals} headerItems={headerItems} />
      )}
      <View style={styles.separator} />
    </View>
  );
}

/** The group's picture, blurred and fading into the page. */
const Background = ({ address }: { address?: string }) =>
  address ? (
    <View style={styles.background}>
      <Image source={{ uri: address }} blurRadius={5} style={styles.picture} />
      <Image source={images.common.whiteGradientBottom} resizeMode="stretch" style={styles.fading} />
    </View>
  ) : (
    <View style={[styles.background, styles.plain]} />
  );

const styles = StyleSheet.create({
  header: { backgroundColor: vardumColors.white },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: COVER_HEIGHT, overflow: 'hidden' },
  plain: { backgroundColor: vardumColors.disabledGrey },
  picture: { width: '100%', height: '100%' },
  fading: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: 120 },
  titles: { alignItems: 'center', gap: 3, width: '100%' },
  separator: { height: 5, backgroundColor: vardumColors.fillGrey },
});
