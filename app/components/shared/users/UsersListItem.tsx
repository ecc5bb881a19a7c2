import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { VardumIcon } from '@/components/kit/icons';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { isGroupMember } from '@/core/groupRoles';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { groupRoleTypes } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';

import { openProfile } from '../entity/actors';

export type ListedUser = MemberRecord & {
  /** Of a group's member. */
  contextData?: { memberType?: string; joinedAt?: string };
  /** How the member stands with what others are chosen for; a code of the catalog's "select_users". */
  userStatusType?: number;
};

/** Draws a part of a user's row. */
export type RenderUser = (row: { user: ListedUser; index: number }) => ReactNode;

export type UserRowOptions = {
  /** Tests whose first true answer gives the row the look of the same place among `stateComponents`. */
  stateGetters?: readonly ((user: ListedUser) => boolean)[];
  /** Take the place of the name. */
  stateComponents?: readonly RenderUser[];
  renderRightComponent?: RenderUser;
  /** In place of opening the profile. */
  onUserPressed?: (user: ListedUser) => void;
  showBadgeCheck?: (user: ListedUser) => boolean;
  /** A glyph of the app's own icons. */
  badgeProps?: { name: string; color: string; size: number };
  /** Tells since when somebody belongs to the group. */
  showUserJoinDate?: boolean;
};

type Props = UserRowOptions & ListItemProps<ListedUser>;

export function UsersListItem({
  data: user,
  index,
  stateGetters = [],
  stateComponents = [],
  renderRightComponent,
  onUserPressed = openProfile,
  showBadgeCheck,
  badgeProps,
  showUserJoinDate = false,
}: Props) {
  const isRightToLeft = useIsRightToLeft();
  const alignment = isRightToLeft ? styles.right : styles.left;
  const state = stateGetters.findIndex(isInState => isInState(user));
  return (
    <View>
      <Touchable
        accessible={false} // what the row holds is reached one by one
        role="group" // a button could hold no other
        aria-label={user.name}
        activeOpacity={1}
        onPress={() => onUserPressed(user)}
        style={[turnedRow(isRightToLeft), styles.row, state !== -1 && styles.changed]}>
        <Avatar
          size="medium"
          entityType={entityTypes.USER}
          linkable={false}
          name={user.name}
          thumbnail={user.media?.thumbnail}
          themeColor={user.themeColor}
        />
        {badgeProps && showBadgeCheck?.(user) && (
          <View style={[styles.badge, isRightToLeft ? { right: BADGE_PLACE } : { left: BADGE_PLACE }]}>
            <View style={styles.badgeCentre}>
              <VardumIcon {...badgeProps} />
            </View>
          </View>
        )}
        <View style={styles.details}>
          {state === -1 ? (
            <>
              <Text
                bold
                numberOfLines={1}
                size={showUserJoinDate ? 14 : 16}
                color={vardumColors.realBlack}
                style={alignment}>
                {user.name}
              </Text>
              {showUserJoinDate && <JoinDate {...user.contextData} style={alignment} />}
            </>
          ) : (
            stateComponents[state]?.({ user, index })
          )}
        </View>
        {renderRightComponent && <View style={styles.end}>{renderRightComponent({ user, index })}</View>}
      </Touchable>
      {/* A second tap is still meant for the button that stood there. */}
      {state !== -1 && <ArrivalCover duration={400} />}
    </View>
  );
}

type JoinDateProps = ListedUser['contextData'] & { style: TextStyle };

function JoinDate({ memberType, joinedAt, style }: JoinDateProps) {
  const { t, dates } = useTexts();
  if (!joinedAt || memberType === undefined || memberType === groupRoleTypes.OWNER) return null;
  const key = isGroupMember(memberType) ? 'joined' : 'pending';
  return (
    <Text numberOfLines={1} size={13} lineHeight={16} color={vardumColors.b60} style={style}>
      {t(`groups.member_data.${key}`, { joinedAtDate: dates.translateDate(joinedAt) })}
    </Text>
  );
}

/** At the picture's lower corner. */
const BADGE_PLACE = 40;

const styles = StyleSheet.create({
  row: {
    gap: 10,
    width: '100%',
    height: 60,
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.white,
  },
  changed: { backgroundColor: vardumColors.fillGrey },
  // A long button leaves room for the name.
  details: { flex: 1, minWidth: 110 },
  end: { flexShrink: 1 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  badge: {
    position: 'absolute',
    bottom: 5,
    alignItems: 'center',
    justifyContent: 'center',
    width: 19,
    height: 19,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
  badgeCentre: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: vardumColors.red,
  },
});
