import { isAxiosError } from 'axios';

import { appConfig } from '@/core/config/appConfig';
import { createQueue } from '@/core/queue';
import { safeJsonParse } from '@/core/values';
import { createChatClient } from '@/platform/hostedChat/hostedChat';
import type { ChatClient, ChatLogger } from '@/platform/hostedChat/types';
import { setClient } from '@/store/actions/inboxActions';
import { getStore } from '@/store/publishedStore';
import { apiCommand } from '@/store/requests/apiCommand';
import { Logger } from '@/telemetry/log/Logger';

import { followUnreadCounts, recountUnread } from './unreadCounts';

// The app's single connection to the hosted chat. The client is made once and serves one member after the other.

const REQUEST_TIMEOUT = 9000;

/** An expired token goes on serving for so long. */
const EXPIRY_TOLERANCE = 2 * 60 * 60 * 1000;

let client: ChatClient | undefined;
let stopFollowing = () => {};

/** Connecting and disconnecting never overlap. */
const inTurn = createQueue();

export const getOwnId = () => getStore().getState().auth.user?.id;

/** The client tells of whole requests and events, which hold what members write to each other. */
const logger: ChatLogger = (level, message, { url, error } = {}) => {
  if (level !== 'error') return;
  const extraData = { url, status: isAxiosError(error) ? error.response?.status : undefined, reason: String(error) };
  const err = { screen: 'chatService', message, extraData, streamUserId: client?.userID, hasClient: Boolean(client) };
  Logger.error({ errType: 'chat', err });
};

const createClient = () =>
  createChatClient({
    apiKey: appConfig.providers.stream.apiKey,
    timeout: REQUEST_TIMEOUT,
    logger,
    standInUrl: appConfig.standInUrl,
  });

function isTokenExpired({ tokenManager: { token } }: ChatClient): boolean {
  if (!token) return true;
  const payload = token.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/') ?? '';
  const { exp } = safeJsonParse(atob(payload));
  return typeof exp === 'number' && exp * 1000 < Date.now() - EXPIRY_TOLERANCE;
}

async function connect(chat: ChatClient, memberId: string) {
  stopFollowing();
  if (chat.userID) await chat.disconnectUser();
  // A table by members' ids. In an ordinary record, one called "__proto__" would stand for what all objects inherit.
  chat.state.userChannelReferences = Object.create(null);

  const { data } = await getStore().dispatch(apiCommand('inbox.getIdentityToken'));
  await chat.connectUser({ id: memberId }, data.data.identity_token);
  if (getOwnId() !== memberId) return;

  stopFollowing = followUnreadCounts(chat, memberId);
  void recountUnread(chat, memberId);
}

async function connectMember(memberId: string | undefined) {
  if (!memberId || memberId !== getOwnId()) return;
  client ??= await createClient();
  if (client.userID !== memberId || isTokenExpired(client)) await connect(client, memberId);
  if (getOwnId() === memberId) getStore().dispatch(setClient({ client }));
}

/** Connects the signed-in member, unless that has been done. Never fails. */
export const init = (memberId = getOwnId()): Promise<void> =>
  inTurn(async () => {
    try {
      await connectMember(memberId);
    } catch (err) {
      // Whoever has signed out meanwhile needs no chat.
      if (getOwnId() !== memberId) return;
      const hasClient = Boolean(client);
      Logger.error({ errType: 'chat', err: { screen: 'chatService', message: 'init failed', hasClient, err } });
    }
  });

/** At once, also out of an attempt to connect. The next member's connection waits until this one is closed. */
export function resetUser(): Promise<void> {
  stopFollowing();
  const disconnected = client?.disconnectUser();
  return inTurn(async () => disconnected);
}

/** A browser tells the client itself. On a phone it would try a lost line again up to 25 seconds later. */
export function noteNetwork(isOnline: boolean) {
  client?.wsConnection?.onlineStatusChanged({ type: isOnline ? 'online' : 'offline' } as Event);
  // The app may have started without a network, and then there has been no line yet.
  if (isOnline && !client?.userID) void init();
}

/** Phones don't notice a line that is lost while the app is away: it ends with the member's leaving. */
export const pause = (): Promise<void> =>
  inTurn(async () => {
    if (client?.userID) await client.closeConnection();
  });

/** Whoever watches conversations hears "connection.recovered", as after a lost line. */
export const resume = (): Promise<void> =>
  inTurn(async () => {
    if (!client?.userID || client.userID !== getOwnId()) return;
    try {
      if (isTokenExpired(client)) return await connectMember(client.userID);
      // A line that wasn't closed comes back by itself, and would do so beside a new one.
      if (!client.wsConnection?.isDisconnected) return noteNetwork(true);
      await client.openConnection();
      await client.recoverState();
    } catch (err) {
      Logger.error({ errType: 'chat', err: { screen: 'chatService', message: 'resume failed', err } });
    }
  });

/** The client of the signed-in member, connected first if need be. */
export async function getConnectedClient(): Promise<ChatClient> {
  const isConnected = () => client?.userID !== undefined && client.userID === getOwnId();
  if (!isConnected()) await init();
  if (!client || !isConnected()) throw new Error('The chat is not connected');
  return client;
}
