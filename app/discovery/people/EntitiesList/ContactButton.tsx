import { useUser } from '@/components/kit/hooks/useUser';
import { openChat } from '@/components/shared/entity/people/openChat';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord } from '@/core/records/member';
import { useTexts } from '@/i18n/useTexts';

import { ContactIcon } from '../ContactIcon';

/** The next thing that the viewer can do about a listed member: befriend, answer, take back or write. */
export function ContactButton({ member }: { member: MemberRecord }) {
  const { t } = useTexts();
  const ownId = useUser()?.id;
  const { state, request, message, invite, end, askToRespond } = useFriendship(member);
  if (member.id === ownId) return null;

  if (state === 'sent' || state === 'rejected') {
    return <ContactIcon name="user-clock" label={t('common.buttons.request_sent')} onPress={end} />;
  }
  if (state === 'received') {
    return <ContactIcon name="user-clock" label={t('friend_requests.title')} onPress={askToRespond} />;
  }
  if (state === 'none' && request.isOffered) {
    return (
      <ContactIcon name="add-friend" label={t('user_entity_component.add_button')} right={request} onPress={invite} />
    );
  }
  if (!message.isOffered) return null;
  return (
    <ContactIcon name="comment" label={t('common.buttons.contact')} right={message} onPress={() => openChat(member)} />
  );
}
