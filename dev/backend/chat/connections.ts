import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';

import { createChat, type Audience, type Chat, type ChatEvent } from './chat';
import { readChatToken } from './token';

/** The events that tell their hearer how much is unread. */
const counted = ['message.new', 'notification.message_new', 'notification.mark_read', 'notification.added_to_channel'];

type Connection = { id: string; userId: string; socket: WebSocket; watched: Set<string> };

/** The hosted chat with its wires: a web socket for each device, which hears what concerns its member. */
export function createChatConnections(describeUser: (id: string) => object) {
  const connections = new Map<string, Connection>();
  const sockets = new WebSocketServer({ noServer: true });
  const chat: Chat = createChat({ deliver, describeUser });

  function hears({ userId, watched }: Connection, audience: Audience) {
    if ('members' in audience) return audience.members.includes(userId);
    const isMember = chat.getConversation(audience.cid).members.includes(userId);
    return isMember && watched.has(audience.cid) === audience.watching;
  }

  function tell({ userId, socket }: Connection, event: ChatEvent) {
    const unread = counted.includes(event.type) ? chat.getUnread(userId) : {};
    socket.send(JSON.stringify({ created_at: new Date().toISOString(), ...event, ...unread }));
  }

  function deliver(event: ChatEvent, audience: Audience) {
    for (const connection of connections.values()) {
      if (hears(connection, audience)) tell(connection, event);
    }
  }

  function welcome(socket: WebSocket, userId: string) {
    const connection: Connection = { id: randomUUID(), userId, socket, watched: new Set() };
    const sendHealth = (fields: object = {}) =>
      tell(connection, { type: 'health.check', connection_id: connection.id, ...fields });

    connections.set(connection.id, connection);
    chat.setOnline(userId, true);
    sendHealth({
      me: { ...chat.getUser(userId), ...chat.getUnread(userId), channel_mutes: [], mutes: [], devices: [] },
    });

    // The client asks for a sign of life every now and then.
    socket.on('message', () => sendHealth());
    socket.on('close', () => {
      connections.delete(connection.id);
      if (![...connections.values()].some(each => each.userId === userId)) chat.setOnline(userId, false);
    });
  }

  return {
    chat,
    deliver,
    accept(request: IncomingMessage, stream: Duplex, head: Buffer) {
      sockets.handleUpgrade(request, stream, head, socket => {
        const query = new URL(request.url ?? '/', 'http://backend').searchParams;
        try {
          welcome(socket, readChatToken(query.get('authorization') ?? ''));
        } catch {
          socket.send(JSON.stringify({ error: { code: 40, StatusCode: 401, message: 'The token has expired' } }));
          socket.close();
        }
      });
    },
    watch: (connectionId: string | undefined, cid: string) => connections.get(connectionId ?? '')?.watched.add(cid),
    stopWatching: (connectionId: string | undefined, cid: string) =>
      connections.get(connectionId ?? '')?.watched.delete(cid),
    /** Breaks every connection, as a lost network does; the clients come back by themselves. */
    breakOff: () => connections.forEach(({ socket }) => socket.terminate()),
  };
}

export type ChatConnections = ReturnType<typeof createChatConnections>;
