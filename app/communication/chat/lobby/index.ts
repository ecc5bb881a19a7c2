/** What the lobby of the chat is made of. */
export { ConversationsList } from './ConversationsList';
export { ConversationsListHeader } from './ConversationsListHeader';
export { Tabs } from './Tabs';
