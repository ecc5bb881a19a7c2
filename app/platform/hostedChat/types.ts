import type { Channel, ChannelFilters, ChannelSort, Event, StreamChat } from 'stream-chat';

export type ChatClient = StreamChat;
export type ChatChannel = Channel;
export type ChatEvent = Event;
export type ChatFilter = ChannelFilters;
export type ChatSort = ChannelSort;

export type ChatLogger = (
  level: 'info' | 'error' | 'warn',
  message: string,
  extraData?: Record<string, unknown>,
) => void;

export type CreateChatClient = (settings: {
  apiKey: string;
  /** Milliseconds. */
  timeout: number;
  logger: ChatLogger;
  standInUrl?: string;
}) => Promise<ChatClient>;
