import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { openChat } from '@/components/shared/entity/people/openChat';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { inviteFriendRequest } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';

/** For so long a quick second press may come, which isn't meant for the button that takes this one's place. */
const SECOND_PRESS = 400;

type Props = {
  member: MemberRecord;
  /** Asked to be a friend from this screen. */
  isInvited: boolean;
  onInvited: () => void;
};

/** Asks a member to be friends, and writes to who was asked already. */
export function ContactButton({ member, isInvited, onInvited }: Props) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { state, request, message } = useFriendship(member);
  const { id, name } = member;
  const { submit: invite, isBusy } = useSubmit(async () => {
    const invitation = dispatch(inviteFriendRequest({ userId: id, userName: name }));
    const [answer] = await Promise.all([invitation, delayInMilliseconds(SECOND_PRESS)]);
    if (answer && !answer.data.error) onInvited();
  });
  if (id === user?.id) return null;

  const canInvite = isBusy || (state === 'none' && !isInvited && request.isOffered);
  const { isOffered, isForAdmins } = canInvite ? request : message;
  if (!isOffered) return null;
  return (
    <View>
      {canInvite ? (
        <IconButton
          name="add-friend"
          iconSize={23}
          iconColor="green"
          disabled={isBusy}
          onPress={() => void invite()}
          style={styles.pill}
          testID="addFriend"
        />
      ) : (
        <IconButton
          isAwesomeIcon
          name="comment"
          weight="solid"
          iconSize={17}
          iconColor="green"
          onPress={() => openChat(member)}
          style={styles.pill}
          testID="writeMessage"
        />
      )}
      {isForAdmins && <AdminIndicator top={-6} start={-6} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { width: 50, height: 34, borderWidth: 1, borderRadius: 17, borderColor: vardumColors.b90 },
});
