import { randomUUID } from 'node:crypto';

import { matches, sortBy, type Filter, type Sort } from './filter';

export type ChatUser = { id: string; online: boolean; last_active?: string; [field: string]: unknown };

type Message = {
  id: string;
  user: ChatUser;
  created_at: string;
  updated_at: string;
  type: 'regular';
  hideForUsers?: string[];
  [field: string]: unknown;
};

/** What the app may send with a message. */
export type Draft = { id?: string; text?: string; interaction?: { type: string; entityId?: string } | null } & Record<
  string,
  unknown
>;

type Conversation = {
  type: string;
  id: string;
  cid: string;
  /** The one conversation of exactly these members. */
  distinct: boolean;
  createdBy: string;
  createdAt: string;
  members: string[];
  /** The app's own fields, such as the tab in which each member finds it. */
  data: Record<string, unknown>;
  messages: Message[];
  /** How many messages each member has seen, and when. */
  seen: Record<string, { count: number; at: string }>;
  hiddenFor: Set<string>;
};

/** Which messages of a conversation are wanted. */
export type Page = { limit?: number; id_lt?: string };

export type ChatEvent = { type: string; cid?: string; user?: ChatUser; [field: string]: unknown };

/** Whom an event reaches: the members who have the conversation open, those who don't, or named ones. */
export type Audience = { cid: string; watching: boolean } | { members: string[] };

export type Tab = 'inbox' | 'requests' | 'blocked' | 'pages';

/** Everything in the members' reach; the rest of the real service's settings stays off. */
const config = {
  name: 'messaging',
  read_events: true,
  typing_events: true,
  connect_events: true,
  reactions: false,
  replies: false,
  commands: [],
};
const capabilities = ['send-message', 'read-events', 'typing-events', 'connect-events'];

/** The service sends each text as markup too. It leaves members' own tags alone. */
const toMarkup = (text = '') => text && `<p>${text.replace(/<(?![/a-z])/gi, '&lt;').replaceAll('\n', '<br/>\n')}</p>\n`;

type Wires = {
  deliver: (event: ChatEvent, audience: Audience) => void;
  /** The names and pictures that go with an id. */
  describeUser: (id: string) => object;
};

/** The hosted chat's state and rules, without its wires. */
export function createChat({ deliver, describeUser }: Wires) {
  const users = new Map<string, ChatUser>();
  const conversations = new Map<string, Conversation>();
  let clock = 0;

  /** No two moments are the same, so that messages keep their order. */
  function now() {
    clock = Math.max(Date.now(), clock + 1);
    return new Date(clock).toISOString();
  }

  function getUser(id: string): ChatUser {
    const user = users.get(id) ?? { id, online: false };
    users.set(id, user);
    return Object.assign(user, describeUser(id));
  }

  function getConversation(cid: string): Conversation {
    const conversation = conversations.get(cid);
    if (!conversation) throw new Error(`no conversation ${cid}`);
    return conversation;
  }

  const countUnread = ({ messages, seen }: Conversation, member: string) =>
    messages.slice(seen[member]?.count ?? 0).filter(({ user }) => user.id !== member).length;

  function getUnread(member: string) {
    const counts = [...conversations.values()]
      .filter(({ members }) => members.includes(member))
      .map(conversation => countUnread(conversation, member));
    const total = counts.reduce((sum, count) => sum + count, 0);
    return { unread_channels: counts.filter(Boolean).length, total_unread_count: total, unread_count: total };
  }

  const lastMessageAt = ({ messages }: Conversation) => messages.at(-1)?.created_at;

  const describeChannel = (conversation: Conversation) => ({
    ...conversation.data,
    id: conversation.id,
    type: conversation.type,
    cid: conversation.cid,
    created_at: conversation.createdAt,
    updated_at: conversation.createdAt,
    created_by: getUser(conversation.createdBy),
    last_message_at: lastMessageAt(conversation),
    member_count: conversation.members.length,
    frozen: false,
    disabled: false,
    own_capabilities: capabilities,
    config,
  });

  const describeMember = (conversation: Conversation, id: string) => ({
    user_id: id,
    user: getUser(id),
    created_at: conversation.createdAt,
    updated_at: conversation.createdAt,
    channel_role: 'channel_member',
  });

  /** The newest messages, or the newest before one of them. */
  function readPage({ messages }: Conversation, { limit = 100, id_lt }: Page) {
    const end = id_lt === undefined ? messages.length : messages.findIndex(({ id }) => id === id_lt);
    return messages.slice(Math.max(0, end - limit), Math.max(0, end));
  }

  /** A conversation as the service answers it to a member. */
  function describe(conversation: Conversation, member: string, page: Page = {}) {
    return {
      channel: { ...describeChannel(conversation), hidden: conversation.hiddenFor.has(member) },
      members: conversation.members.map(id => describeMember(conversation, id)),
      membership: conversation.members.includes(member) ? describeMember(conversation, member) : null,
      messages: readPage(conversation, page),
      pinned_messages: [],
      read: conversation.members.map(id => ({
        user: getUser(id),
        last_read: conversation.seen[id]?.at ?? conversation.createdAt,
        unread_messages: countUnread(conversation, id),
      })),
      watchers: [],
      watcher_count: 0,
    };
  }

  const readFields = (conversation: Conversation, member: string) => ({
    ...conversation.data,
    id: conversation.id,
    type: conversation.type,
    cid: conversation.cid,
    members: conversation.members,
    distinct: conversation.distinct,
    has_unread: countUnread(conversation, member) > 0,
    last_message_at: lastMessageAt(conversation) ?? '',
    created_at: conversation.createdAt,
  });

  function query(member: string, filter: Filter, sort: Sort, { offset = 0, limit = 10 }): Conversation[] {
    const found = [...conversations.values()].filter(
      conversation =>
        conversation.members.includes(member) &&
        !conversation.hiddenFor.has(member) &&
        matches(readFields(conversation, member), filter),
    );
    return sortBy(found, sort, conversation => readFields(conversation, member)).slice(offset, offset + limit);
  }

  /** The conversation with this id, or the one of exactly these members; created when there is none. */
  function open(creator: string, type: string, id: string | undefined, fields: Record<string, unknown> = {}) {
    const { members: given, created_by_id: _creator, ...data } = fields;
    const members = [...new Set((given as (string | { user_id: string })[] | undefined) ?? [creator])].map(member =>
      typeof member === 'string' ? member : member.user_id,
    );
    const cid = `${type}:${id ?? `!members-${[...members].sort().join('-')}`}`;
    const existing = conversations.get(cid);
    if (existing) return existing;

    // The one who is written to decides first whether to talk.
    const tabs = Object.fromEntries(
      members.map(member => [`${member}_tab`, member === creator ? 'inbox' : 'requests']),
    );
    const conversation: Conversation = {
      type,
      id: cid.slice(type.length + 1),
      cid,
      distinct: id === undefined,
      createdBy: creator,
      createdAt: now(),
      members,
      data: { ...tabs, ...data },
      messages: [],
      seen: {},
      hiddenFor: new Set(),
    };
    conversations.set(cid, conversation);
    deliver(
      { type: 'notification.added_to_channel', cid, channel: describeChannel(conversation) },
      { members: members.filter(member => member !== creator) },
    );
    return conversation;
  }

  function update(conversation: Conversation, fields: Record<string, unknown>) {
    Object.assign(conversation.data, fields);
    const { cid } = conversation;
    deliver({ type: 'channel.updated', cid, channel: describeChannel(conversation) }, { cid, watching: true });
  }

  function send(cid: string, sender: string, { id = randomUUID(), ...draft }: Draft, created_at = now()): Message {
    const conversation = getConversation(cid);
    const user = getUser(sender);
    const message: Message = {
      attachments: [],
      ...draft,
      html: toMarkup(draft.text),
      id,
      user,
      created_at,
      updated_at: created_at,
      type: 'regular',
    };
    if (draft.interaction) conversation.data.interaction = { ...draft.interaction, senderId: sender };
    conversation.messages.push(message);
    conversation.seen[sender] = { count: conversation.messages.length, at: created_at };
    conversation.hiddenFor.clear();

    const event = { cid, user, message, channel: describeChannel(conversation) };
    deliver({ ...event, type: 'message.new' }, { cid, watching: true });
    deliver({ ...event, type: 'notification.message_new' }, { cid, watching: false });
    return message;
  }

  return {
    getUser,
    getUnread,
    getConversation,
    describe,
    query,
    open,
    send,
    hasMessage: (cid: string, messageId?: string) => getConversation(cid).messages.some(({ id }) => id === messageId),
    setOnline(id: string, online: boolean) {
      const user = Object.assign(getUser(id), { online, last_active: now() });
      const companions = [...conversations.values()].filter(({ members }) => members.includes(id));
      const members = [...new Set(companions.flatMap(conversation => conversation.members))];
      deliver({ type: 'user.presence.changed', user }, { members: members.filter(member => member !== id) });
    },
    markRead(cid: string, member: string) {
      const conversation = getConversation(cid);
      conversation.seen[member] = { count: conversation.messages.length, at: now() };
      const event = { cid, user: getUser(member), channel: describeChannel(conversation) };
      deliver({ ...event, type: 'message.read' }, { cid, watching: true });
      deliver({ ...event, type: 'notification.mark_read' }, { members: [member] });
    },
    hide(cid: string, member: string) {
      getConversation(cid).hiddenFor.add(member);
      deliver({ type: 'channel.hidden', cid, user: getUser(member) }, { members: [member] });
    },
    /** Says a member's message for them, in their one-to-one conversation with another one. */
    say({ from, to, text }: { from: string; to: string; text: string }) {
      return send(open(from, 'messaging', undefined, { members: [from, to] }).cid, from, { text });
    },
    /** Moves the one-to-one conversation of a member with another one to another of the member's tabs. */
    moveToTab(member: string, participant: string, tab: Tab) {
      const [conversation] = query(member, { members: [member, participant], distinct: true }, [], {});
      if (conversation) update(conversation, { [`${member}_tab`]: tab });
    },
    hideMessage(id: string, member: string) {
      for (const { cid, messages } of conversations.values()) {
        const message = messages.find(each => each.id === id);
        if (!message) continue;
        message.hideForUsers = [...(message.hideForUsers ?? []), member];
        deliver({ type: 'message.updated', cid, message }, { cid, watching: true });
      }
    },
  };
}

export type Chat = ReturnType<typeof createChat>;
