import type { Actor } from '@/components/shared/entity/actors';
import type { PostRecord } from '@/core/records/post';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { NoParams } from '@/shell/navigation/routeParams';
import type { ChatInteraction } from '@/shell/session/chat/conversation';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Notifications: NoParams;
    ChatLobby: {
      /** "private" or "pages". */
      initialTab?: string;
      /** Of the pages' conversations only those with this member: a page, when opened from there. */
      filterByMember?: string;
    };
    /** Among friends, or among all members. */
    ChatUserSelector: { selectFriends?: boolean };
    ConversationsList: { activeTab?: string; filterByMember?: string };
    Chat: {
      /** The other member, and what is known of them until the conversation has come. */
      participantId?: string;
      participantName?: string | null;
      participantAvatar?: string | null;
      /** Of the hosted chat; a link calls it `entityId`. */
      channelId?: string;
      entityId?: string;
      /** The member's conversation with a page, in which all its owners answer. */
      pageId?: string;
      ownersIds?: readonly string[];
      /** Opens with the keyboard up, unless it is false. */
      isInitComposeMode?: boolean;
      interaction?: ChatInteraction;
      isFromContext?: boolean;
    };
    ChatInteraction: {
      channel?: ChatChannel;
      /** Who is written to: a member or a page. */
      user?: Actor & { firstName?: string };
      interaction?: ChatInteraction;
      /** The post that the message is about. */
      entity?: Pick<PostRecord, 'payload' | 'tags' | 'context'>;
      isPostPage?: boolean;
      isFromContext?: boolean;
    };
  }
}

export const communicationScreens = {
  Notifications: screenOf('Notifications', {
    load: async () => (await import('./notifications')).Notifications,
    ownHeader: async () => (await import('./notifications/NotificationsBar')).NotificationsBar,
    isTabRoot: true,
  }),
  ChatLobby: screenOf('ChatLobby', {
    load: async () => (await import('./chat/lobby/ChatLobby')).ChatLobby,
    isInEveryTab: true,
  }),
  ChatUserSelector: screenOf('ChatUserSelector', {
    load: async () => (await import('./chat/userSelector/ChatUserSelector')).ChatUserSelector,
  }),
  ChatInteraction: screenOf('ChatInteraction', {
    load: async () => (await import('./chat/interaction/ChatInteraction')).ChatInteraction,
    isInEveryTab: true,
    records: { channel: true, user: true, interaction: true, entity: true },
  }),
  ConversationsList: screenOf('ConversationsList', {
    load: async () => (await import('./chat/lobby/ConversationsListScreen')).ConversationsListScreen,
  }),
  Chat: screenOf('Chat', {
    load: async () => (await import('./chat/conversation/Chat')).Chat,
    shows: ['participantId', 'channelId', 'entityId', 'pageId', 'interaction'],
    isInEveryTab: true,
    records: { interaction: true, ownersIds: true },
  }),
} satisfies FeatureScreens;
