import { chatStatuses, chatTabTypes, type ChatStatus, type ChatTabType } from '@/core/vocabulary/chat';
import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';

const { BLOCKED, BLOCKER, BLOCKED_AND_BLOCKER } = chatStatuses;

/** Where each side of a conversation keeps it. */
export type ChatTabs = { channelTab?: ChatTabType | null; participantChannelTab?: ChatTabType | null };

const getChatTabs = (status?: ChatStatus): ChatTabs => ({
  channelTab: status === BLOCKER || status === BLOCKED_AND_BLOCKER ? chatTabTypes.BLOCKED : chatTabTypes.INBOX,
  participantChannelTab: status === BLOCKED || status === BLOCKED_AND_BLOCKER ? chatTabTypes.BLOCKED : null,
});

/** For a conversation that doesn't tell it: asks the server who has blocked whom. */
export const findChatTabs =
  (participantId: string): AppThunk<Promise<ChatTabs>> =>
  async dispatch => {
    const query = {
      domain: 'users',
      key: 'getStatusWithFriendshipStatus',
      params: { chatUserIds: participantId },
    } as const;
    const { data } = await dispatch(apiQuery({ query }));
    return getChatTabs(data.data[participantId]?.chatStatus);
  };
