import type { UserRecord } from '@/core/records/member';
import type { PostRecord } from '@/core/records/post';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { chatService } from '@/shell/session/chat/chatService';
import type { ChatInteraction } from '@/shell/session/chat/conversation';
import { getPage } from '@/store/actions/pageActions';
import { ErrorModal } from '@/store/ErrorModal';
import { getStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

import { kindOf, type Actor } from '../actors';

type Contact = {
  /** The signed-in member. */
  user: Pick<UserRecord, 'id'>;
  recipient: Actor;
  interaction: Omit<ChatInteraction, 'senderId'>;
  /** What the two talk about. */
  entity?: Pick<PostRecord, 'payload' | 'tags' | 'context'>;
  /** Opens the conversation itself, whatever was proposed last; else a new proposal is written first. */
  isPlainMessage: boolean;
  /** The conversation is there and opens now. */
  onFound?: () => void;
};

async function findChannel({ user, recipient }: Contact) {
  if (kindOf(recipient) !== entityTypes.PAGE || !recipient.id) {
    return chatService.getChannelOrCreate({ participantId: recipient.id });
  }
  const { page } = await getStore().dispatch(getPage({ pageId: recipient.id, resetData: false }));
  const ownersIds = (page.owners ?? []).map(({ userId }) => userId);
  return chatService.getPageChannelOrCreate({ participantId: user.id, pageId: recipient.id, ownersIds });
}

async function findChannelOrReport(contact: Contact) {
  const { user, recipient } = contact;
  try {
    const channel = await findChannel(contact);
    if (channel) return channel;
    throw new Error(`Failed to fetch chat channel, participantId - ${recipient.id}, ownUserId - ${user.id}`);
  } catch (err) {
    Logger.error({ errType: 'chat', err });
    return undefined;
  }
}

/** The press that is being followed. */
let current: string | undefined;

/**
 * Finds or makes the conversation with a member or a page, and opens it. That takes a moment: the same press again
 * changes nothing, and of several presses the last one counts.
 */
export async function startConversation(contact: Contact) {
  const { user, recipient, entity, isPlainMessage, onFound } = contact;
  const interaction = { ...contact.interaction, senderId: user.id };
  const { type, entityId } = interaction;
  const press = [recipient.id, type, entityId].join();
  if (current === press) return;
  current = press;

  const channel = await findChannelOrReport(contact);
  if (current !== press) return;
  current = undefined;
  if (!channel) return ErrorModal.showAlert();

  onFound?.();
  const last = channel.data?.interaction;
  const isProposed = last?.type === type && (!entityId || last.entityId === entityId);
  if (isPlainMessage || isProposed) {
    navigationService.navigate(screenNames.Chat, {
      participantId: recipient.id,
      participantName: recipient.name,
      participantAvatar: recipient.media?.thumbnail,
      interaction,
      ...(entity && { channelId: channel.cid, isFromContext: true }),
    });
  } else {
    navigationService.navigate(screenNames.ChatInteraction, {
      channel,
      user: recipient,
      interaction,
      ...(entity && { entity, isFromContext: true }),
    });
  }
}
