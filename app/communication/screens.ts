import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const communicationScreens = {
  Notifications: stillToBuild,
  ChatLobby: stillToBuild,
  ChatUserSelector: stillToBuild,
  ChatInteraction: stillToBuild,
  ConversationsList: stillToBuild,
  Chat: stillToBuild,
} satisfies FeatureScreens;
