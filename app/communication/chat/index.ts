/** The screens of the chat. */
export { Chat } from './conversation/Chat';
export { ChatInteraction } from './interaction/ChatInteraction';
export { ChatLobby } from './lobby/ChatLobby';
export { ConversationsList } from './lobby/ConversationsList';
export { ChatUserSelector } from './userSelector/ChatUserSelector';
