import { omit, sortBy } from '@/core/collections';
import { createQueue } from '@/core/queue';
import { unsentMessages } from '@/core/storage/storedItems';
import { delayInMilliseconds } from '@/core/values';
import { chatMessageStatuses } from '@/core/vocabulary/chat';
import type { ChatChannel, ChatMessage } from '@/platform/hostedChat/types';

import { createMessageId, deliver, type MessageDraft } from '../deliver';

type Content = Pick<ChatMessage, 'id' | 'html' | 'status' | 'user' | 'hideForUsers' | keyof MessageDraft>;

/** A message of the service's, or one of the member's own on its way there. */
export type ShownMessage = Content & { created_at: Date };

export type RunState = {
  /** Oldest first. */
  messages: readonly ShownMessage[];
  hasOlder: boolean;
};

/** How many the service sends of a conversation that is opened, at least. */
const FIRST_PAGE = 25;
const PAGE = 50;
const RETRY_PAUSE = 1000;

type Received = Content & { created_at?: string | Date };

const read = (message: Received): ShownMessage => ({
  ...message,
  created_at: new Date(message.created_at ?? Date.now()),
});

const isReceived = ({ status }: ShownMessage) =>
  status !== chatMessageStatuses.SENDING && status !== chatMessageStatuses.FAILED;

/** What is on its way comes last, whatever the phone's clock says: the service gives it its time once it is there. */
const merge = (held: readonly ShownMessage[], added: readonly ShownMessage[]) => {
  const ids = new Set(added.map(({ id }) => id));
  return sortBy(
    [...held.filter(({ id }) => !ids.has(id)), ...added],
    ({ status }) => status === chatMessageStatuses.SENDING,
    ({ created_at }) => created_at.getTime(),
  );
};

/** Messages lie on the device until they have arrived: the app may be closed before. */
const keepUnsent = (message: MessageDraft & { id: string; cid: string; created_at: string }) =>
  void unsentMessages.update({ [message.id]: message }).catch(() => {});
const forgetUnsent = (id: string) => void unsentMessages.change(kept => omit(kept, id)).catch(() => {});

/**
 * The messages of a conversation without a gap, up to the newest. The client's own copy may have gaps, where it has
 * missed something or a list has asked for the newest message alone.
 */
function createMessageRun(channel: ChatChannel) {
  let state: RunState = { messages: [], hasOlder: false };
  let isLoadingOlder = false;
  /** On a slow line the second message would overtake the first. */
  const inTurn = createQueue();
  const listeners = new Set<() => void>();

  const change = (next: Partial<RunState>) => {
    state = { ...state, ...next };
    listeners.forEach(tell => tell());
  };
  const put = (...messages: ShownMessage[]) => change({ messages: merge(state.messages, messages) });

  /** Takes the newest messages. What is held from before stays only if nothing is missing in between. */
  function takeNewest(received: Received[], size: number) {
    const page = received.map(read).filter(isReceived);
    const isWholeConversation = page.length < size;
    const held = state.messages.filter(isReceived);
    const [oldest] = page;
    const isJoined = held.some(({ id }) => id === oldest?.id);
    if (isWholeConversation || !isJoined) {
      const unsent = state.messages.filter(message => !isReceived(message));
      change({ messages: merge(unsent, page), hasOlder: !isWholeConversation });
    } else put(...page);
  }

  /** What hadn't arrived when the app was closed, as far as anybody knows. */
  async function takeUnsent() {
    const { user } = channel.getClient();
    const unsent = Object.values((await unsentMessages.get()) ?? {});
    for (const message of unsent.filter(({ cid }) => cid === channel.cid)) {
      const held = state.messages.find(({ id }) => id === message.id);
      if (!held) put({ ...read(message), user, status: chatMessageStatuses.FAILED });
      else if (isReceived(held)) forgetUnsent(held.id);
    }
  }

  function takeFetched() {
    takeNewest(channel.state.latestMessages.slice(-FIRST_PAGE), FIRST_PAGE);
    takeUnsent().catch(() => {});
  }

  async function send(message: ShownMessage, draft: MessageDraft) {
    const { id, created_at } = message;
    put({ ...message, status: chatMessageStatuses.SENDING });
    keepUnsent({ ...draft, id, cid: channel.cid, created_at: created_at.toISOString() });
    try {
      const sent = await inTurn(() => deliver(channel, { ...draft, id }));
      put(read(sent ?? { ...message, status: undefined }));
      forgetUnsent(id);
    } catch {
      // It may have arrived all the same, and have come back as news.
      const held = state.messages.find(each => each.id === id);
      if (held?.status === chatMessageStatuses.SENDING) put({ ...held, status: chatMessageStatuses.FAILED });
    }
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Of a conversation that has just been fetched. */
    takeFetched,
    /** Goes on from there, until the function that it gives is called. */
    follow() {
      takeFetched();
      const { unsubscribe } = channel.on(({ type, message }) => {
        // A change of a message that isn't loaded yet comes with it.
        const isHeld = state.messages.some(({ id }) => id === message?.id);
        if (message && (isHeld || type === 'message.new')) put(read(message));
      });
      return unsubscribe;
    },
    /** After a lost connection: hears of the conversation again, and fetches what has been missed. */
    async catchUp() {
      const { messages } = await channel.watch({ presence: true, messages: { limit: PAGE } });
      takeNewest(messages, PAGE);
    },
    /** Whoever still wants them after a failure may ask again, though not at every step. */
    async loadOlder() {
      const oldest = state.messages.find(isReceived);
      if (isLoadingOlder || !state.hasOlder || !oldest) return;
      isLoadingOlder = true;
      try {
        const { messages } = await channel.query({ messages: { limit: PAGE, id_lt: oldest.id } });
        change({ messages: merge(state.messages, messages.map(read)), hasOlder: messages.length === PAGE });
      } catch {
        await delayInMilliseconds(RETRY_PAUSE);
      }
      isLoadingOlder = false;
    },

    /** Settles when the message has arrived or failed; it then says so itself. */
    send(draft: MessageDraft) {
      // After all others, whatever the phone's clock says.
      const created_at = new Date(Math.max(Date.now(), ...state.messages.map(each => Number(each.created_at) + 1)));
      const { user } = channel.getClient();
      return send({ ...draft, id: createMessageId(), user, created_at }, draft);
    },
    retry: (message: ShownMessage) => {
      const { text, attachments, interaction, isFromContext } = message;
      return send(message, { text, attachments, interaction, isFromContext });
    },
    /** Of a message that hasn't arrived. */
    drop({ id }: ShownMessage) {
      change({ messages: state.messages.filter(message => message.id !== id) });
      forgetUnsent(id);
    },
  };
}

export type MessageRun = ReturnType<typeof createMessageRun>;

/** What couldn't be sent is still there when the conversation is opened again. Another member has other records. */
const runs = new WeakMap<ChatChannel, MessageRun>();

export function getMessageRun(channel: ChatChannel): MessageRun {
  const run = runs.get(channel) ?? createMessageRun(channel);
  runs.set(channel, run);
  return run;
}
