import type { CreateChatClient } from './types';

/** The service's client is large, so it loads when it is first wanted. It serves phones and browsers alike. */
export const createChatClient: CreateChatClient = async ({ apiKey, timeout, logger, standInUrl }) => {
  const { StreamChat } = await import('stream-chat');
  return new StreamChat(apiKey, {
    timeout,
    logger,
    baseURL: standInUrl && `${standInUrl}/chat`,
    // Each screen brings what it shows up to date: the client would do so for 30 conversations at most.
    recoverStateOnReconnect: false,
  });
};
