import { init, noteNetwork, pause, resetUser, resume } from './connection';
import * as conversation from './conversation';
import * as conversations from './conversations';
import { addNewMessageListener, removeNewMessageListener } from './newMessageListeners';
import { getFiltersByTab } from './unreadCounts';

/** The hosted chat: the member's connection, conversations and what they tell of themselves. */
export const chatService = {
  init,
  resetUser,
  pause,
  resume,
  noteNetwork,
  addNewMessageListener,
  removeNewMessageListener,
  getFiltersByTab,
  ...conversations,
  ...conversation,
};
