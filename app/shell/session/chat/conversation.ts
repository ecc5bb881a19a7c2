import { internalConversationTypes, type ChatTabType } from '@/core/vocabulary/chat';
import type { ChatChannel, ChatMessage, ChatUser } from '@/platform/hostedChat/types';

// What a conversation tells of itself. The id of one with a page names the page and the member who opened it:
// "page-<page>-<member>". Every other one is between two members.

/** Where each member's copy of a conversation lies. Without a place it waits among the member's requests. */
type TabFields = { [tabField: `${string}_tab`]: ChatTabType | undefined };

/** What one member has last proposed to the other: a coffee, or to talk about a post. */
export type ChatInteraction = { type: string; entityId?: string; senderId?: string };

declare module 'stream-chat' {
  interface CustomChannelData extends TabFields {
    interaction?: ChatInteraction | null;
    vardumChannelType?: 'page';
    /** The one conversation of exactly its members. */
    distinct?: boolean;
  }
  interface CustomMessageData {
    /** What the message proposes. */
    interaction?: ChatInteraction | null;
    /** Written beside a post or a member, not in the conversation itself. */
    isFromContext?: boolean;
    /** The members who have removed it for themselves. */
    hideForUsers?: string[];
  }
  interface CustomAttachmentData {
    /** Width to height. */
    ratio?: number;
    /** Of a video: how far the server is with it, a value of `videoStatus`. */
    status?: number;
    videoId?: string;
    customMessageId?: string;
  }
  interface CustomUserData {
    firstName?: string;
    /** "user" or "page". */
    identityType?: string;
    userLocation?: string | null;
    themeColor?: string;
    /** May not be written to any more. */
    locked?: boolean;
  }
}

type Reading = { channel: ChatChannel };

export const getPageChannelId = (pageId: string, creatorId: string) => `page-${pageId}-${creatorId}`;

export const isPageChannel = ({ channel }: Reading) =>
  channel.data?.vardumChannelType === internalConversationTypes.PAGE;

export function getPageChannelEntityIds({ channel }: Reading) {
  const [, pageId = '', channelCreatorId = ''] = channel.id?.split('-') ?? [];
  const ownerIds = Object.keys(channel.state.members).filter(id => id !== pageId && id !== channelCreatorId);
  return { pageId, channelCreatorId, ownerIds };
}

export const isPageOwner = ({ channel, userId }: Reading & { userId?: string }) =>
  userId !== getPageChannelEntityIds({ channel }).channelCreatorId;

export const isActorPageOwner = ({ message, channel }: Reading & { message: Pick<ChatMessage, 'user'> }) =>
  isPageOwner({ channel, userId: message.user?.id });

export const getPage = ({ channel }: Reading): Partial<ChatUser> =>
  channel.state.members[getPageChannelEntityIds({ channel }).pageId]?.user ?? {};

type Members = Record<string, unknown>;

/** Whom the member talks with: the page, or for its owners whoever has written to it. */
export function getParticipantId({
  channel,
  ownUserId,
  membersObj = channel.state.members,
}: Reading & { ownUserId: string; membersObj?: Members }): string | undefined {
  if (!isPageChannel({ channel })) return Object.keys(membersObj).find(id => id !== ownUserId);
  const { pageId, channelCreatorId } = getPageChannelEntityIds({ channel });
  return ownUserId === channelCreatorId ? pageId : channelCreatorId;
}

export const getParticipant = ({ channel, ownUserId }: Reading & { ownUserId: string }): ChatUser | null =>
  channel.state.members[getParticipantId({ channel, ownUserId }) ?? '']?.user ?? null;

export const getUnreadCount = ({ channel, userId }: Reading & { userId: string }): number =>
  channel.state.read[userId]?.unread_messages ?? 0;

export const getTabField = (memberId: string) => `${memberId}_tab` as const;

export function getTabFields(tab: ChatTabType, memberIds: readonly string[]): TabFields {
  const fields: TabFields = {};
  for (const id of memberIds) fields[getTabField(id)] = tab;
  return fields;
}

export const getChannelTabById = ({ channel, id }: Reading & { id: string }): ChatTabType | undefined =>
  channel.data?.[getTabField(id)];
