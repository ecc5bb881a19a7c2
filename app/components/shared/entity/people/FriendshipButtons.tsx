import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useUser } from '@/components/kit/hooks/useUser';
import type { MemberRecord } from '@/core/records/member';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType } from '@/core/vocabulary/codes';
import { entityTypes } from '@/core/vocabulary/content';
import { interactionTypes } from '@/core/vocabulary/interactions';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { inviteFriendRequest } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';
import { isChatRequestsAllowed, isFriendRequestsAllowed } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { AdminIndicator } from '../../AdminIndicator';
import { openProfile } from '../actors';

type Props = {
  member: MemberRecord;
  /** Asked to be a friend, and hasn't said yes. */
  isInvited: boolean;
  isContactShown: boolean;
  toggleContact: () => void;
  originType?: string;
};

/** To write to a member, and to become friends. Administrators see what others don't, and see that it is so. */
export function FriendshipButtons({ member, isInvited, isContactShown, toggleContact, originType }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const isAdmin = isAppAdmin(user);
  const { id, name, media, friendshipStatus, numOfMutualFriends } = member;

  const openConversation = () => {
    analytics.actionEvents
      .clickToMessageAction({
        actorId: user?.id,
        actorName: user?.name,
        screenCollection: originType,
        screenName: navigationService.getCurrentRouteName(),
        entityType: entityTypes.USER,
        interactionType: interactionTypes.GENERAL,
        recipientId: id,
        recipientName: name,
        recipientType: entityTypes.USER,
      })
      .dispatch();
    const participant = { participantId: id, participantName: name, participantAvatar: media?.thumbnail };
    navigationService.navigate(screenNames.Chat, participant);
  };
  const invite = () => dispatch(inviteFriendRequest({ userId: id, userName: name, mutualFriends: numOfMutualFriends }));

  const friendship =
    friendshipStatus === friendshipStatusType.FRIENDS
      ? { icon: 'user-check', text: 'user_entity_component.friends', isOffered: true, press: openConversation }
      : isInvited
        ? { icon: 'user-clock', text: 'common.buttons.request_sent', isOffered: true, press: () => openProfile(member) }
        : {
            icon: 'user-plus',
            text: 'user_entity_component.add_button',
            isOffered: isFriendRequestsAllowed(member),
            press: invite,
          };

  return (
    <View style={styles.row}>
      <CardButton
        iconName="comment-dots"
        iconSize={14}
        isOffered={isChatRequestsAllowed(member)}
        isAdmin={isAdmin}
        aria-expanded={isContactShown}
        onPress={toggleContact}
        style={[styles.contact, isContactShown && styles.open]}>
        {t('common.buttons.contact')}
      </CardButton>
      <CardButton
        iconName={friendship.icon}
        iconSize={13}
        isOffered={friendship.isOffered}
        isAdmin={isAdmin}
        onPress={friendship.press}>
        {t(friendship.text)}
      </CardButton>
    </View>
  );
}

type CardButtonProps = ComponentProps<typeof NewTextButton> & { isOffered: boolean; isAdmin: boolean };

function CardButton({ isOffered, isAdmin, style, ...button }: CardButtonProps) {
  if (!isOffered && !isAdmin) return null;
  return (
    <View style={styles.half}>
      <NewTextButton
        {...button}
        size="small35"
        iconWeight="solid"
        customColor={vardumColors.paleGreyFour}
        style={style}
        textStyle={styles.label}
      />
      {!isOffered && <AdminIndicator top={-3} start={-3} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // On a narrow phone the two stand one above the other.
  half: { flexGrow: 1, flexBasis: 0, minWidth: 85 },
  contact: { gap: 10 },
  open: { borderColor: vardumColors.b70 },
  label: { fontSize: 13 },
});
