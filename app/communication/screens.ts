import type { ChatChannel } from '@/platform/hostedChat/types';
import { screenOf, stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { NoParams } from '@/shell/navigation/routeParams';
import type { ChatInteraction } from '@/shell/session/chat/conversation';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Notifications: NoParams;
    ChatLobby: NoParams;
    ChatUserSelector: NoParams;
    ConversationsList: NoParams;
    Chat: {
      participantId?: string;
      participantName?: string | null;
      participantAvatar?: string | null;
      channelId?: string;
      interaction?: ChatInteraction;
      isFromContext?: boolean;
    };
    ChatInteraction: {
      channel?: ChatChannel;
      user?: object;
      interaction?: ChatInteraction;
      entity?: object;
      isFromContext?: boolean;
    };
  }
}

export const communicationScreens = {
  Notifications: screenOf('Notifications', { load: stillToBuild, isTabRoot: true }),
  ChatLobby: screenOf('ChatLobby', { load: stillToBuild, isInEveryTab: true }),
  ChatUserSelector: screenOf('ChatUserSelector', { load: stillToBuild }),
  ChatInteraction: screenOf('ChatInteraction', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { channel: true, user: true, interaction: true, entity: true },
  }),
  ConversationsList: screenOf('ConversationsList', { load: stillToBuild }),
  Chat: screenOf('Chat', { load: stillToBuild, isInEveryTab: true, records: { interaction: true } }),
} satisfies FeatureScreens;
