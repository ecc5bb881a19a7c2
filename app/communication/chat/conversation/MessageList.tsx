import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { AtRest } from '@/components/lists/InfiniteScroll/AtRest';
import type { ChatChannel, ChatUser } from '@/platform/hostedChat/types';

import { listMessages, type Row } from './listedMessages';
import { DateSeparator } from './message/DateSeparator';
import { EmptyList } from './message/EmptyList';
import { Message } from './message/Message';
import type { MessageRun, ShownMessage } from './messageRun';
import { useEndInSight } from './useEndInSight';

type Props = { channel: ChatChannel; run: MessageRun; participant: Partial<ChatUser>; memberId?: string };

// Keeps the reader's place while older messages arrive above it.
const readFromBottom = { startRenderingFromBottom: true };

/** The messages of a conversation. It opens at the newest one, and follows new ones as long as the member is there. */
export function MessageList({ channel, run, participant, memberId }: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  const { messages } = useSyncExternalStore(run.subscribe, run.getState);
  const rows = listMessages(messages, memberId);

  const { showEnd, onScroll, ...endProps } = useEndInSight(list);

  const newest = messages.at(-1);
  const showOwn = useEffectEvent(() => {
    if (newest?.user?.id === memberId) showEnd();
  });
  useEffect(() => showOwn(), [newest?.id]);

  // The list's own word comes once, however little stood there at that time.
  const loadAhead = () => {
    const view = list.current;
    if (view && view.getAbsoluteLastScrollOffset() <= AHEAD * view.getWindowSize().height) void run.loadOlder();
  };

  const isMyMessage = ({ user }: ShownMessage) => user?.id === memberId;
  const handleRetry = (message: ShownMessage) => void run.retry(message);
  const { id, name, image } = participant;
  if (rows.length === 0) return <EmptyList participantId={id} participantName={name} participantAvatar={image} />;
  return (
    <AtRest>
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={row => row.id}
        getItemType={({ message }) => (message ? 'message' : 'day')}
        renderItem={({ item }) =>
          item.message ? (
            // The list gives a row's place to another message, which must not find the state of the one before.
            <Message
              key={item.id}
              message={item.message}
              channel={channel}
              groupStyles={item.groupStyles}
              isMyMessage={isMyMessage}
              handleRetry={handleRetry}
            />
          ) : (
            <DateSeparator message={item} />
          )
        }
        removeClippedSubviews={false}
        maintainVisibleContentPosition={readFromBottom}
        {...endProps}
        onCommitLayoutEffect={loadAhead}
        onScroll={event => {
          onScroll(event);
          loadAhead();
        }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        contentContainerStyle={styles.content}
        testID="chatMessages"
      />
    </AtRest>
  );
}

/** In heights of the list: far enough for older messages to have their heights before they come into view. */
const AHEAD = 4;

const styles = StyleSheet.create({ content: { paddingTop: 10 } });
