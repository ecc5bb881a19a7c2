import type { CreateChatClient } from '@/platform/hostedChat/types';

const hostedChat = jest.requireActual<{ createChatClient: CreateChatClient }>('@/platform/hostedChat/hostedChat');

/** The app's client of the hosted chat, for tests in Node. */
export const createChatClient: CreateChatClient = async settings => {
  const client = await hostedChat.createChatClient(settings);
  client.options.allowServerSideConnect = true; // spares a warning: a test is no server
  client.defaultWSTimeout = 1000; // its timer outlives the connection and keeps the test running
  return client;
};
