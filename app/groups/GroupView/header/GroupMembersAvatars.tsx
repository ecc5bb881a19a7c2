import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { isInsider } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { AdminStar } from './AdminStar';
import { AVATAR_GAP, AVATAR_PLACE, SECTION_MARGIN } from './measures';
import { openInvitation } from '../../openMembers';

type Props = { group: GroupRecord; onPress: () => void };

const NOBODY: readonly MemberRecord[] = [];

/** As many members as find room in a row: those who run the group first, then the newest. */
export function GroupMembersAvatars({ group, onPress }: Props) {
  const { t } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  const { width } = useWindowDimensions();
  const { manager: managers = NOBODY, lastMembers = NOBODY, membersCount = 0 } = group;
  const isInside = isInsider(group.memberType);

  const places = Math.floor((width - SECTION_MARGIN + 4 - AVATAR_PLACE) / AVATAR_PLACE);
  const isManager = ({ id }: MemberRecord) => managers.some(manager => manager.id === id);
  const others = lastMembers.slice(0, places).filter(member => !isManager(member));
  const shown = [...(isInside ? managers : NOBODY), ...others].slice(0, places);
  const rest = membersCount - shown.length;
  if (shown.length === 0) return null;
  return (
    <View style={[direction, styles.row]}>
      <Touchable
        aria-label={t('groups.group_members.screen_header')}
        onPress={onPress}
        style={[direction, styles.members]}>
        {shown.map(member => (
          <View key={member.id}>
            <Avatar
              size="small"
              linkable={false}
              name={member.name}
              themeColor={member.themeColor}
              thumbnail={member.media?.thumbnail}
            />
            {isManager(member) && <AdminStar />}
          </View>
        ))}
      </Touchable>
      {isInside && (
        <Touchable hitSlop={10} onPress={() => openInvitation(group.id)} testID="manageGroupMembersBtn">
          <Text medium size={13} numberOfLines={1} color={vardumColors.green}>
            {t('groups.view.add_members_button')}
          </Text>
        </Touchable>
      )}
      {!isInside && shown.length < places && rest > 0 && (
        <Text size={13} color={vardumColors.b60}>
          + {rest}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: AVATAR_GAP },
  members: { flexShrink: 1, gap: AVATAR_GAP },
});
