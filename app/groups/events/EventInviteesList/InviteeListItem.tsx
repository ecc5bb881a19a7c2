import { StyleSheet, View } from 'react-native';

import { RectangleIconButton } from '@/components/kit/buttons/RectangleIconButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { openProfile } from '@/components/shared/entity/actors';
import { useFriendship, type Right } from '@/components/shared/entity/people/useFriendship';
import { get } from '@/core/collections';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import type { InviteesListType } from '@/core/vocabulary/events';
import { avatarBadgePosition } from '@/core/vocabulary/interface';
import { friendshipStatusType } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { updateFriendshipStatus } from '@/store/actions/eventActions';
import { inviteFriendRequest } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';

type Props = ListItemProps<MemberRecord> & {
  /** Of the event's first host. */
  hostId?: string;
  /** Of the signed-in member. */
  userId?: string;
  /** The list in which the guest stands. */
  listType: InviteesListType;
};

/** A guest, and what the member can do about them. */
export function InviteeListItem({ data: guest, hostId, userId, listType }: Props) {
  const isRightToLeft = useIsRightToLeft();
  const { id, name, media, themeColor } = guest;
  const open = () => openProfile(guest);
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <Avatar
        size="small"
        entityId={id}
        name={name}
        themeColor={themeColor}
        thumbnail={media?.thumbnail}
        onPress={open}
        showBadge={id === hostId}
        badgePosition={avatarBadgePosition.BOTTOM}
        badgeColor={vardumColors.red}
        iconName="star"
        iconSize={10}
        iconColor={vardumColors.white}
      />
      <Touchable hitSlop={0} role="link" onPress={open} style={styles.name}>
        <Text medium size={16} numberOfLines={1} color={vardumColors.b30} style={isRightToLeft && styles.right}>
          {name}
        </Text>
      </Touchable>
      {id !== userId && <GuestAction guest={guest} listType={listType} />}
    </View>
  );
}

function GuestAction({ guest, listType }: { guest: MemberRecord; listType: InviteesListType }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { state, request, message } = useFriendship(guest);
  const { id: userId, name: userName, media } = guest;

  // A request that fails has been told of; one that can't be taken back stays.
  const { submit: toggleRequest, isBusy } = useSubmit(
    async () => {
      const answer =
        state === 'sent'
          ? await dispatch(apiCommand('friendships.unfriend', { toId: userId }))
          : await dispatch(inviteFriendRequest({ userId, userName }));
      const status = get(answer, `data.data.${userId}`);
      const friendshipStatus = typeof status === 'number' ? status : friendshipStatusType.NOT_FRIENDS;
      dispatch(updateFriendshipStatus({ friendId: userId, friendshipStatus, listType }));
    },
    () => {},
  );

  if (state === 'sent' || state === 'rejected') {
    return (
      <TextButton
        secondary
        active
        size="medium"
        busy={isBusy}
        onPress={state === 'sent' ? () => void toggleRequest() : undefined}>
        {t('events.invitees_list.frienship_sent_button')}
      </TextButton>
    );
  }
  if (state === 'friends') {
    const participant = { participantId: userId, participantName: userName, participantAvatar: media?.thumbnail };
    return (
      <ActionButton
        isAwesomeIcon
        iconName="inbox"
        label={t('posts.actions.message_short')}
        right={message}
        onPress={() => navigationService.navigate(screenNames.Chat, participant)}
      />
    );
  }
  return (
    <ActionButton
      iconName="add-friend"
      label={t('user_entity_component.add_button')}
      // Whoever has asked the member may be asked back.
      right={state === 'received' ? undefined : request}
      disabled={isBusy}
      onPress={() => void toggleRequest()}
    />
  );
}

type ActionProps = {
  label: string;
  iconName: string;
  isAwesomeIcon?: boolean;
  /** Everybody's, unless it is given. */
  right?: Right;
  disabled?: boolean;
  onPress: () => void;
};

const ActionButton = ({ right, label, ...button }: ActionProps) =>
  right && !right.isOffered ? null : (
    <View>
      <RectangleIconButton aria-label={label} {...button} />
      {right?.isForAdmins && <AdminIndicator top={-6} start={-6} />}
    </View>
  );

const styles = StyleSheet.create({
  row: {
    gap: 12,
    height: 61,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  name: { flex: 1 },
  right: { textAlign: 'right' },
});
