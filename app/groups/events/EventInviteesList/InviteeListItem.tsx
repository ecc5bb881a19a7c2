import { StyleSheet, View } from 'react-native';

import { RectangleIconButton } from '@/components/kit/buttons/RectangleIconButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { openProfile } from '@/components/shared/entity/actors';
import { useFriendship, type Right } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { avatarBadgePosition } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';

type Actions = {
  navigateToConversation: (guest: MemberRecord) => void;
  /** Asks the guest to be a friend, or takes that back. */
  toggleFriendRequest: (guest: MemberRecord) => Promise<void>;
};

type Props = ListItemProps<MemberRecord> &
  Actions & {
    /** Of the event's first host. */
    hostId?: string;
    /** Of the signed-in member. */
    userId?: string;
  };

/** A guest, and what the member can do about them. */
export function InviteeListItem({ data: guest, hostId, userId, navigateToConversation, toggleFriendRequest }: Props) {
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
        <Text
          medium
          size={16}
          numberOfLines={1}
          color={vardumColors.b30}
          style={isRightToLeft ? styles.right : styles.left}>
          {name}
        </Text>
      </Touchable>
      {id !== userId && <GuestAction {...{ guest, navigateToConversation, toggleFriendRequest }} />}
    </View>
  );
}

function GuestAction({ guest, navigateToConversation, toggleFriendRequest }: Actions & { guest: MemberRecord }) {
  const { t } = useTexts();
  const { state, request, message } = useFriendship(guest);
  const { submit: toggleRequest, isBusy } = useSubmit(() => toggleFriendRequest(guest));

  return (
    <View>
      {state === 'sent' || state === 'rejected' ? (
        <TextButton
          secondary
          active
          size="medium"
          busy={isBusy}
          onPress={state === 'sent' ? () => void toggleRequest() : undefined}>
          {t('events.invitees_list.frienship_sent_button')}
        </TextButton>
      ) : state === 'friends' ? (
        <ActionButton
          isAwesomeIcon
          iconName="inbox"
          label={t('posts.actions.message_short')}
          right={message}
          onPress={() => navigateToConversation(guest)}
        />
      ) : (
        <ActionButton
          iconName="add-friend"
          label={t('user_entity_component.add_button')}
          // Whoever has asked the member may be asked back.
          right={state === 'received' ? undefined : request}
          disabled={isBusy}
          onPress={() => void toggleRequest()}
        />
      )}
      <ChangeCover content={state} />
    </View>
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
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
