import type { Draft, Page } from './chat';
import type { ChatConnections } from './connections';
import type { Filter, Sort } from './filter';
import { readChatToken } from './token';
import { Reply, type BackendRequest, type Route } from '../route';

type Query = {
  filter_conditions?: Filter;
  sort?: Sort;
  offset?: number;
  limit?: number;
  message_limit?: number;
  watch?: boolean;
};

type Opening = { data?: Record<string, unknown>; messages?: Page; watch?: boolean };

const refuse = (code: number, message: string, status = 400) =>
  new Reply(JSON.stringify({ code, message, StatusCode: status }), { 'content-type': 'application/json' }, status);

/** The part of the hosted chat's interface that its client uses for the app. */
export function createChatRoutes({ chat, deliver, watch, stopWatching }: ChatConnections): Route[] {
  const memberOf = ({ headers }: BackendRequest) => readChatToken(headers.authorization);
  const cidOf = ({ params: { type, id } }: BackendRequest) => `${type}:${id}`;

  function open(request: BackendRequest) {
    const { data, messages, watch: isWatched } = request.body as Opening;
    const { type = 'messaging', id } = request.params;
    const member = memberOf(request);
    const conversation = chat.open(member, type, id, data);
    if (!conversation.members.includes(member)) return refuse(17, `${member} is no member of ${conversation.cid}`, 403);
    if (isWatched) watch(request.query.connection_id, conversation.cid);
    return chat.describe(conversation, member, messages);
  }

  return [
    [
      'POST',
      '/chat/channels',
      request => {
        const { filter_conditions = {}, sort = [], message_limit, watch: isWatched, ...page } = request.body as Query;
        const member = memberOf(request);
        const found = chat.query(member, filter_conditions, sort, page);
        if (isWatched) found.forEach(({ cid }) => watch(request.query.connection_id, cid));
        return {
          channels: found.map(conversation => chat.describe(conversation, member, { limit: message_limit ?? 25 })),
        };
      },
    ],
    ['POST', '/chat/channels/:type/query', open],
    ['POST', '/chat/channels/:type/:id/query', open],
    [
      'POST',
      '/chat/channels/:type/:id/message',
      request => {
        const { message } = request.body as { message: Draft };
        if (chat.hasMessage(cidOf(request), message.id))
          return refuse(4, `a message with ID ${message.id} already exists`);
        return { message: chat.send(cidOf(request), memberOf(request), message) };
      },
    ],
    ['POST', '/chat/channels/:type/:id/read', request => chat.markRead(cidOf(request), memberOf(request))],
    ['POST', '/chat/channels/:type/:id/hide', request => chat.hide(cidOf(request), memberOf(request))],
    [
      'POST',
      '/chat/channels/:type/:id/event',
      request => {
        const { event } = request.body as { event: { type: string } };
        const cid = cidOf(request);
        deliver({ ...event, cid, user: chat.getUser(memberOf(request)) }, { cid, watching: true });
      },
    ],
    [
      'POST',
      '/chat/channels/:type/:id/stop-watching',
      request => void stopWatching(request.query.connection_id, cidOf(request)),
    ],
  ];
}
