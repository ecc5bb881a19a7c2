import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, type LayoutChangeEvent } from 'react-native';

import { AtRest } from '@/components/lists/InfiniteScroll/AtRest';
import type { ChatChannel, ChatUser } from '@/platform/hostedChat/types';

import { listMessages, type Row } from './listedMessages';
import { DateSeparator } from './message/DateSeparator';
import { EmptyList } from './message/EmptyList';
import { Message } from './message/Message';
import type { MessageRun, ShownMessage } from './messageRun';

type Props = { channel: ChatChannel; run: MessageRun; participant: Partial<ChatUser>; memberId?: string };

// Follows new messages only at the end of the list, and keeps the reader's place while older ones arrive above it.
const readFromBottom = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.2,
  animateAutoScrollToBottom: false,
};

/** The messages of a conversation; it opens at the newest one. */
export function MessageList({ channel, run, participant, memberId }: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  const { messages } = useSyncExternalStore(run.subscribe, run.getState);
  const rows = listMessages(messages, memberId);

  const newest = messages.at(-1);
  const showOwn = useEffectEvent(() => {
    // The list's `scrollToEnd` fails if another screen covers it the next moment.
    const lastRow = { index: rows.length - 1, viewPosition: 1, animated: false };
    if (newest?.user?.id === memberId) void list.current?.scrollToIndex(lastRow);
  });
  useEffect(() => showOwn(), [newest?.id]);

  // What stands at the bottom stays in sight above a keyboard that opens and a field that grows.
  const height = useRef(0);
  const keepBottomLine = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const lost = height.current - layout.height;
    height.current = layout.height;
    if (lost <= 0 || !list.current) return;
    list.current.scrollToOffset({ offset: list.current.getAbsoluteLastScrollOffset() + lost, animated: false });
  };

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
        onLayout={keepBottomLine}
        onCommitLayoutEffect={loadAhead}
        onScroll={loadAhead}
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
