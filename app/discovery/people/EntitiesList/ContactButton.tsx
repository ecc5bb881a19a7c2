import { useUser } from '@/components/kit/hooks/useUser';
import { confirmOrDeleteFriendshipRequest } from '@/components/shared/entity/people/friendshipSheets';
import { openChat } from '@/components/shared/entity/people/openChat';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { useTexts } from '@/i18n/useTexts';
import {
  approveFriendRequest,
  declineFriendRequest,
  inviteFriendRequest,
  isInviteFriendRequestGotError,
} from '@/store/actions/friendshipActions';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch } from '@/store/hooks';

import { ContactIcon } from '../ContactIcon';

/** What the viewer has done on the screen about the friendship with a member. */
export type Step = 'invited' | 'added' | 'declined';

type Props = {
  member: MemberRecord;
  step?: Step;
  /** Without a step, the last one was taken back. */
  onStep: (step?: Step) => void;
};

/** The next thing that the viewer can do about a listed member: befriend, answer, take back or write. */
export function ContactButton({ member, step, onStep }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const ownId = useUser()?.id;
  const { state, request, message } = useFriendship(member);
  const { id: userId, name } = member;
  if (userId === ownId) return null;

  const invite = async () => {
    const response = await dispatch(inviteFriendRequest({ userId, userName: name }));
    if (response && !isInviteFriendRequestGotError(response)) onStep('invited');
  };
  const cancel = () => {
    void dispatch(declineFriendRequest({ userId, name }));
    if (step === 'invited') onStep();
  };
  const respond = (answer: typeof approveFriendRequest, next: Step) => () => {
    void dispatch(answer({ userId, name }));
    onStep(next);
  };
  const askToRespond = () =>
    void dispatch(
      openActionSheet(
        confirmOrDeleteFriendshipRequest({
          confirmFriendshipRequest: respond(approveFriendRequest, 'added'),
          deleteFriendshipRequest: respond(declineFriendRequest, 'declined'),
        }),
      ),
    );

  const isPending = state === 'sent' || state === 'rejected' || step === 'invited' || step === 'declined';
  if (isPending) return <ContactIcon name="user-clock" label={t('common.buttons.request_sent')} onPress={cancel} />;
  if (step !== 'added') {
    if (state === 'none' && request.isOffered) {
      return (
        <ContactIcon
          name="add-friend"
          label={t('user_entity_component.add_button')}
          right={request}
          onPress={() => void invite()}
        />
      );
    }
    if (state === 'received') {
      return <ContactIcon name="user-clock" label={t('friend_requests.title')} onPress={askToRespond} />;
    }
  }
  if (!message.isOffered) return null;
  return (
    <ContactIcon name="comment" label={t('common.buttons.contact')} right={message} onPress={() => openChat(member)} />
  );
}
