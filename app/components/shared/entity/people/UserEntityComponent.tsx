import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { Text } from '@/components/kit/texts/Text';
import type { MemberRecord } from '@/core/records/member';
import { getTopUserRole, isAppAdmin } from '@/core/roles';
import { commonStyles, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { friendshipStatusType } from '@/core/vocabulary/members';
import { isChatRequestsAllowed } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { AdminIndicator } from '../../AdminIndicator';
import { openProfile } from '../actors';
import { FriendshipButtons } from './FriendshipButtons';
import { UserDetails } from './UserDetails';
import { InteractionsBar } from '../conversations/InteractionsBar';

type Props = {
  data: MemberRecord;
  /** In the list. */
  index?: number;
  /** With a mark to choose the member, which the owner keeps, in place of buttons. */
  isOnboarding?: boolean;
  showAction?: boolean;
  /** As the owner knows it; the member's own status counts too. */
  isInvited?: boolean;
  toggleInvite?: (chosen: { user: MemberRecord }) => void;
  disableNavigation?: boolean;
  disableLocationNavigation?: boolean;
  originType?: string;
  /** After every press on the card. */
  onPress?: () => void;
};

const { REQUEST_SENT, REJECTED } = friendshipStatusType;

/** One member of the community: who it is, where, and how to get in touch. */
export function UserEntityComponent({
  data: member,
  index,
  isOnboarding = false,
  showAction = true,
  isInvited: isMarked = false,
  toggleInvite,
  disableNavigation = false,
  disableLocationNavigation = false,
  originType,
  onPress,
}: Props) {
  const user = useUser();
  const [isContactShown, setIsContactShown] = useState(false);
  const { id, name, media, themeColor, roles, rolePrefix, friendshipStatus } = member;
  const isInvited = isMarked || friendshipStatus === REQUEST_SENT || friendshipStatus === REJECTED;
  const role = getTopUserRole(roles);
  const hasActions = showAction && !isOnboarding && id !== user?.id;
  const mayContact = isChatRequestsAllowed(member);
  // What stands around the names is in the language of the interface.
  const isRightToLeft = useIsRightToLeft();

  const press = () => {
    if (!disableNavigation) openProfile(member);
    onPress?.();
  };

  const toggleContact = () => {
    setIsContactShown(!isContactShown);
    if (isContactShown) return;
    const participants = { actorId: user?.id, actorName: user?.name, recipientId: id, recipientName: name };
    analytics.actionEvents.clickOnContact({ ...participants, screenCollection: originType }).dispatch();
  };

  return (
    <Touchable
      accessible={false} // what the card holds is reached one by one
      role="group"
      aria-label={name}
      activeOpacity={1}
      onPress={press}
      style={[styles.card, isOnboarding ? styles.bordered : commonStyles.shadow, index === 0 && styles.first]}>
      <View style={[turnedRow(isRightToLeft), styles.row]}>
        <View style={[styles.frame, commonStyles.shadow]}>
          <Avatar
            size="large1"
            linkable={false}
            entityType={entityTypes.USER}
            name={name}
            themeColor={themeColor}
            thumbnail={media?.thumbnail}
            imageStyle={styles.picture}
          />
        </View>
        <View style={styles.column}>
          <Text
            bold
            size={18}
            lineHeight={20}
            numberOfLines={2}
            color={vardumColors.b30}
            style={isRightToLeft ? styles.right : styles.left}>
            {name}
          </Text>
          {role && (
            <View style={isRightToLeft ? styles.fromRight : styles.fromLeft}>
              <InsiderBadge
                type={role}
                rolePrefix={rolePrefix}
                size={11}
                iconSize={11}
                align={isRightToLeft ? 'right' : undefined}
                originEntity={componentNamesForAnalytics.PEOPLE_TAB}
                style={isRightToLeft && styles.atRight}
              />
            </View>
          )}
          <UserDetails
            member={member}
            isRightToLeft={isRightToLeft}
            withNavigation={!disableNavigation}
            withLocationNavigation={!disableNavigation && !disableLocationNavigation}
          />
          {hasActions && <FriendshipButtons {...{ member, isInvited, isContactShown, toggleContact, originType }} />}
        </View>
        {isOnboarding && (
          <InviteToggle name={name} isInvited={isInvited} toggle={() => toggleInvite?.({ user: member })} />
        )}
      </View>
      {hasActions && isContactShown && (mayContact || isAppAdmin(user)) && (
        <View>
          <InteractionsBar user={member} originType={originType} isFlatIcons iconSize={21} withSeparators />
          {!mayContact && <AdminIndicator />}
        </View>
      )}
    </Touchable>
  );
}

type InviteToggleProps = { name?: string; isInvited: boolean; toggle: () => void };

const InviteToggle = ({ name, isInvited, toggle }: InviteToggleProps) => (
  <IconButton
    {...pressWithSpace(toggle)}
    isAwesomeIcon
    size="large"
    weight="solid"
    name={isInvited ? 'user-clock' : 'user-plus'}
    iconSize={15}
    iconColor={isInvited ? 'white' : 'green'}
    role="checkbox"
    aria-checked={isInvited}
    aria-label={name}
    onPress={toggle}
    style={[styles.toggle, isInvited && styles.invited]}
  />
);

const styles = StyleSheet.create({
  card: {
    gap: 15,
    marginHorizontal: 15,
    marginBottom: 15,
    padding: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
  bordered: { borderWidth: 1, borderColor: vardumColors.b70 },
  first: { marginTop: 10 },
  row: { alignItems: 'flex-start', gap: 15 },
  frame: { borderRadius: 10 },
  picture: { width: 100, height: 120, borderRadius: 10 },
  column: { flex: 1, gap: 8 },
  // The badge comes out from under the picture, and has room from there to the other end of the column.
  fromLeft: { marginLeft: -15 },
  fromRight: { marginRight: -15 },
  atRight: { alignSelf: 'flex-end' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  toggle: { borderWidth: 1, borderRadius: 20, borderColor: vardumColors.green },
  invited: { backgroundColor: vardumColors.green },
});
