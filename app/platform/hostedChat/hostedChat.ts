import type { CreateChatClient } from './types';

/** The service's client is large, so it loads when it is first wanted. It serves phones and browsers alike. */
export const createChatClient: CreateChatClient = async ({ apiKey, timeout, logger, standInUrl }) => {
  const { StreamChat } = await import('stream-chat');
  const client = new StreamChat(apiKey, {
    timeout,
    logger,
    baseURL: standInUrl && `${standInUrl}/chat`,
    // Each screen brings what it shows up to date: the client would do so for 30 conversations at most.
    recoverStateOnReconnect: false,
  });
  // A failure ends up in logs, and what has been written to somebody mustn't.
  client.axiosInstance.interceptors.response.use(undefined, (failure: { config?: { data?: unknown } }) => {
    delete failure.config?.data;
    throw failure;
  });
  return client;
};
