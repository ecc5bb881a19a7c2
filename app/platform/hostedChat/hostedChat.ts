import type { CreateChatClient } from './types';

/** The service's client is large, so it loads with the first connection. It serves phones and browsers alike. */
export const createChatClient: CreateChatClient = async ({ apiKey, timeout, logger, standInUrl }) => {
  const { StreamChat } = await import('stream-chat');
  const client = new StreamChat(apiKey, {
    timeout,
    logger,
    ...(standInUrl && { baseURL: `${standInUrl}/chat`, allowServerSideConnect: false }),
  });
  return client;
};
