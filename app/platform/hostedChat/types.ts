import type {
  Channel,
  ChannelAPIResponse,
  ChannelFilters,
  ChannelSort,
  Event,
  MessageResponse,
  StreamChat,
  UserResponse,
} from 'stream-chat';

export type ChatClient = StreamChat;
export type ChatChannel = Channel;
export type ChatEvent = Event;
export type ChatMessage = MessageResponse;
export type ChatUser = UserResponse;
/** A conversation as the service answers it, for who only reads it. */
export type ChatChannelAnswer = ChannelAPIResponse;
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
