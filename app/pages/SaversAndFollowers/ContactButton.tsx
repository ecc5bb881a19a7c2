import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { openChat } from '@/components/shared/entity/people/openChat';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { inviteFriendRequest } from '@/store/actions/friendshipActions';
import { useAppDispatch } from '@/store/hooks';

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
    const answer = await dispatch(inviteFriendRequest({ userId: id, userName: name }));
    if (answer && !answer.data.error) onInvited();
  });
  if (id === user?.id) return null;

  const canInvite = state === 'none' && !isInvited && request.isOffered;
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
      <ChangeCover content={String(canInvite)} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { width: 50, height: 34, borderWidth: 1, borderRadius: 17, borderColor: vardumColors.b90 },
});
