import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useUser } from '@/components/kit/hooks/useUser';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { interactionTypes } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { AdminIndicator } from '../../AdminIndicator';
import { openProfile } from '../actors';
import { openChat } from './openChat';
import { useFriendship, type Right } from './useFriendship';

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
  const user = useUser();
  const { state, request, message, invite, askToRespond } = useFriendship(member);
  const { id, name } = member;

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
    openChat(member);
  };

  const friendship =
    state === 'friends'
      ? { icon: 'user-check', text: 'user_entity_component.friends', press: openConversation }
      : isInvited
        ? { icon: 'user-clock', text: 'common.buttons.request_sent', press: () => openProfile(member) }
        : state === 'received'
          ? { icon: 'user-check', text: 'common.buttons.respond', press: askToRespond }
          : { icon: 'user-plus', text: 'user_entity_component.add_button', press: invite, right: request };

  return (
    <View style={styles.row}>
      <CardButton
        iconName="comment-dots"
        iconSize={14}
        right={message}
        aria-expanded={isContactShown}
        onPress={toggleContact}
        style={[styles.contact, isContactShown && styles.open]}>
        {t('common.buttons.contact')}
      </CardButton>
      <CardButton iconName={friendship.icon} iconSize={13} right={friendship.right} onPress={friendship.press}>
        {t(friendship.text)}
      </CardButton>
    </View>
  );
}

type CardButtonProps = ComponentProps<typeof NewTextButton> & {
  /** Everybody's, unless it is given. */
  right?: Right;
};

function CardButton({ right, style, ...button }: CardButtonProps) {
  if (right && !right.isOffered) return null;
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
      {right?.isForAdmins && <AdminIndicator top={-3} start={-3} />}
      <ChangeCover content={button.iconName} />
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
