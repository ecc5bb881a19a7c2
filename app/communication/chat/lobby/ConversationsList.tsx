import { FlashList } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackOnline } from '@/components/kit/hooks/useBackOnline';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { AtRest } from '@/components/lists/InfiniteScroll/AtRest';
import { isNearEnd } from '@/components/lists/InfiniteScroll/useNextPages';
import { vardumColors } from '@/core/tokens';
import { chatTabTypes, type ChatTabType } from '@/core/vocabulary/chat';
import { screenNames } from '@/core/vocabulary/routes';
import type { ChatChannel, ChatClient } from '@/platform/hostedChat/types';
import { navigationService } from '@/shell/navigation/navigationService';
import { chatService } from '@/shell/session/chat/chatService';
import { getChatStatus } from '@/store/actions/inboxActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { ConversationItem } from './ConversationItem';
import { NoConversations } from './emptyStates';
import { PageFilter } from './PageFilter';
import { useConversations } from './useConversations';
import { ConversationListsLoadingState } from '../../notifications/loadingStates';

type Props = {
  activeTab: ChatTabType;
  /** Unread conversations first, in place of the newest. */
  isUnreadSort?: boolean;
  /** Of the pages' conversations those with this page at first. */
  filterByMember?: string;
  /** How many pages the member owns. */
  pagesCount?: number;
};

/** The member's conversations of one kind. */
export function ConversationsList({ activeTab, isUnreadSort = false, filterByMember, pagesCount = 0 }: Props) {
  const memberId = useAppSelector(selectMemberId) ?? '';
  const client = useAppSelector(({ inbox }) => inbox.client);
  const [pageFilter, setPageFilter] = useState(filterByMember);
  const [attempt, setAttempt] = useState({ count: 0, hasEnded: false });
  const isConnected = client?.userID === memberId;

  useEffect(() => {
    if (!isConnected) void chatService.init(memberId).then(() => setAttempt(last => ({ ...last, hasEnded: true })));
  }, [isConnected, memberId, attempt.count]);
  const tryAgain = () => setAttempt(({ count }) => ({ count: count + 1, hasEnded: false }));
  useBackOnline(tryAgain);
  useReadRequests(activeTab);

  if (!client || !isConnected) {
    return attempt.hasEnded ? <ErrorDefault onRefresh={tryAgain} /> : <ConversationListsLoadingState />;
  }
  return (
    <View style={styles.list}>
      {pagesCount > 1 && <PageFilter value={pageFilter} onChange={setPageFilter} />}
      <Conversations {...{ client, memberId, isUnreadSort }} tab={activeTab} filterByMember={pageFilter} />
    </View>
  );
}

const TIME_TO_SEE_REQUESTS = 3000;

/** Who has looked at the requests for a moment has read them. */
function useReadRequests(tab: ChatTabType) {
  const before = useRef(tab);
  useEffect(() => {
    const hasCome = tab === chatTabTypes.REQUESTS && before.current !== tab;
    before.current = tab;
    if (!hasCome) return;
    const timer = setTimeout(() => void chatService.markTabAsRead({ tab }).catch(() => {}), TIME_TO_SEE_REQUESTS);
    return () => clearTimeout(timer);
  }, [tab]);
}

const TIME_TO_COLLECT = 500;

/** Asks once how the member stands with all whom the rows have told of. */
function useChatStatuses() {
  const dispatch = useAppDispatch();
  const waiting = useRef<string[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (participantId: string) => {
    waiting.current.push(participantId);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // Without an answer the rows show nobody as online.
      dispatch(getChatStatus({ userIds: waiting.current })).catch(() => {});
      waiting.current = [];
    }, TIME_TO_COLLECT);
  };
}

type ConversationsProps = {
  client: ChatClient;
  memberId: string;
  tab: ChatTabType;
  isUnreadSort: boolean;
  filterByMember?: string;
};

function Conversations(query: ConversationsProps) {
  const { memberId, tab } = query;
  const { channels, hasFailed, retry, loadMore } = useConversations(query);
  const askForStatus = useChatStatuses();

  const open = (channel: ChatChannel) => {
    const participant = chatService.getParticipant({ channel, ownUserId: memberId });
    navigationService.navigate(screenNames.Chat, {
      participantId: participant?.id,
      participantName: participant?.name,
      participantAvatar: participant?.image,
      isInitComposeMode: false,
      channelId: channel.cid,
    });
  };

  if (!channels) return hasFailed ? <ErrorDefault onRefresh={retry} /> : <ConversationListsLoadingState />;
  if (channels.length === 0) return <NoConversations tab={tab} />;
  return (
    <AtRest>
      <FlashList
        data={channels}
        keyExtractor={({ cid }) => cid}
        removeClippedSubviews={false}
        renderItem={({ item: channel }) => (
          <ItemErrorBoundary key={channel.cid} boundaryName="conversationItem">
            <ConversationItem channel={channel} setActiveChannel={open} onMount={askForStatus} tab={tab} />
          </ItemErrorBoundary>
        )}
        onEndReached={loadMore}
        onEndReachedThreshold={LOAD_MORE_THRESHOLD}
        // The list tells of its end once, and the next page may have failed.
        onScroll={({ nativeEvent }) => {
          if (isNearEnd(nativeEvent, LOAD_MORE_THRESHOLD)) loadMore();
        }}
        showsVerticalScrollIndicator={false}
        // The newest shows at the top, not above the screen.
        maintainVisibleContentPosition={{ disabled: true }}
      />
    </AtRest>
  );
}

/** In heights of the list. */
const LOAD_MORE_THRESHOLD = 4;

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: vardumColors.white } });
