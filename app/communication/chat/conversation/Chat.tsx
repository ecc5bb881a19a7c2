import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { useNow } from '@/components/kit/hooks/useNow';
import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { Spinner } from '@/components/kit/states/Spinner';
import { Header } from '@/components/shared/headers/Header';
import { compact } from '@/core/collections';
import type { UserRecord } from '@/core/records/member';
import { uiConstants, vardumColors } from '@/core/tokens';
import { chatTabTypes } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import type { ChatUser } from '@/platform/hostedChat/types';
import { openReportForm } from '@/posts/report/reportSheet';
import { SearchMentionsResultsList } from '@/search/results/SearchMentionsResultsList';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { chatService } from '@/shell/session/chat/chatService';
import { openActionSheet } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { BlockedBands } from '../BlockedBands';
import { allowOldContacts } from './allowOldContacts';
import { ChatBlockPrompt } from './ChatBlockPrompt';
import { ChatMessageInput } from './composer/ChatMessageInput';
import { mainActionSheetDefinition, reportActionSheetDefinition } from './conversationSheets';
import { MessageList } from './MessageList';
import { getMessageRun } from './messageRun';
import { TurnOnNotificationsBanner } from './TurnOnNotificationsBanner';
import { useConversation } from './useConversation';
import { useReading } from './useReading';

type Props = ScreenProps<'Chat'>;

/** One conversation: with another member, or between a member and the owners of a page. */
export function Chat({ route, navigation }: Props) {
  const { participantId, channelId, entityId, pageId } = route.params;
  const conversation = useNeededParam(participantId ?? channelId ?? entityId ?? pageId, route);
  const user = useUser();
  return conversation && user && <Conversation params={route.params} user={user} navigation={navigation} />;
}

type Presence = Pick<ReturnType<typeof useTexts>, 't' | 'ago'> & Partial<ChatUser> & { now: Date };

function getSubTitle({ online, last_active, identityType, userLocation, t, ago, now }: Presence) {
  const presence = online ? t('chat.online_now') : last_active && ago(last_active, now);
  const place = identityType === entityTypes.USER && userLocation;
  return compact([presence, place]).join(' · ');
}

function openParticipant({ id, identityType, name, themeColor, image }: Partial<ChatUser>) {
  if (identityType === entityTypes.PAGE) navigationService.navigate(screenNames.PageView, { entityId: id });
  else navigationService.navigateToProfile({ entityId: id, data: { id, name, themeColor, thumbnail: image } });
}

type ConversationProps = Pick<Props, 'navigation'> & { params: Props['route']['params']; user: UserRecord };

function Conversation({ params, user, navigation }: ConversationProps) {
  const dispatch = useAppDispatch();
  const { t, ago } = useTexts();
  const { isKeyboardShown } = useKeyboard();
  const isOnShow = useIsOnShow();
  const isOnline = useAppSelector(({ general }) => general.isOnline);
  const isFindingMentions = useAppSelector(({ mentions: { searchMentions } }) =>
    Boolean(searchMentions.results?.length || searchMentions.isSearching),
  );
  const conversation = useConversation(params, user.id);
  const { channel, participant, channelTab, participantChannelTab } = conversation;
  const { id = '', name = '' } = participant;
  const now = useNow(participant.last_active);
  const isPage = participant.identityType === entityTypes.PAGE;
  useReading(channel, user.id);

  // Links and pushes name it by any of these, however it was opened. A member's id names the conversation of the two.
  useEffect(() => {
    if (!channel) return;
    const participantId = chatService.isPageChannel({ channel }) ? undefined : participant.id;
    navigation.setParams({ channelId: channel.cid, entityId: channel.id, participantId });
  }, [navigation, channel, participant.id]);

  useEffect(() => {
    void dispatch(allowOldContacts());
  }, [dispatch]);

  const isDisabled = participantChannelTab === chatTabTypes.BLOCKED;
  const isWriting = (channelTab === chatTabTypes.INBOX || channelTab === chatTabTypes.PAGES) && !isDisabled;
  const hasBand = isDisabled || channelTab === chatTabTypes.BLOCKED;

  const report = () => {
    const reported = { entityType: isPage ? entityTypes.PAGE : entityTypes.USER, entityId: id };
    dispatch(openReportForm({ ...reported, entityName: name, formSheet: reportActionSheetDefinition(reported)({}) }));
  };
  const openSheet = () =>
    dispatch(
      openActionSheet(
        mainActionSheetDefinition({
          participantFullName: name,
          isPage,
          navigateToParticipant: () => openParticipant(participant),
          handleAbusiveReport: report,
          channelTab,
          toggleChatUserBlocking: () => conversation.toggleChatUserBlocking(),
        }),
      ),
    );

  const run = channel && getMessageRun(channel);
  return (
    <KeyboardAvoidingView style={styles.page}>
      <Header
        hasBackButton
        isHideSearch
        title={name}
        titleOnPress={() => openParticipant(participant)}
        subTitle={isDisabled ? '' : getSubTitle({ ...participant, t, ago, now })}
        rightBtnIconName={channel && 'more-horizontal'}
        rightBtnAction={openSheet}
      />
      <BlockedBands
        channelTab={channelTab}
        participantChannelTab={participantChannelTab}
        onUnblock={() => conversation.toggleChatUserBlocking()}
      />
      <View style={[styles.content, !isKeyboardShown && styles.aboveEdge, hasBand && styles.belowBand]}>
        {conversation.hasFailed && <ErrorDefault onRefresh={conversation.retry} />}
        {!channel && !conversation.hasFailed && <Spinner center />}
        {run && (
          <>
            <View style={styles.content}>
              <TurnOnNotificationsBanner />
              <MessageList channel={channel} run={run} participant={participant} memberId={user.id} />
              {isOnShow && isFindingMentions && (
                <View style={styles.mentions}>
                  <SearchMentionsResultsList />
                </View>
              )}
            </View>
            {channelTab === chatTabTypes.REQUESTS && (
              <ChatBlockPrompt
                participantFullName={name}
                handleReportClick={report}
                toggleChatUserBlocking={() => conversation.toggleChatUserBlocking('decline')}
                handleAllowClick={conversation.allow}
              />
            )}
            {isWriting && (
              <ChatMessageInput
                channel={channel}
                sendMessage={run.send}
                participant={participant}
                ownUser={user}
                isDisabled={!isOnline}
                isInitKeyboardOpen={params.isInitComposeMode !== false}
                isFromContext={params.isFromContext}
                isPageChannel={chatService.isPageChannel({ channel })}
              />
            )}
          </>
        )}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  content: { flex: 1 },
  aboveEdge: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  belowBand: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM + 10 },
  // Also over the banner above the messages.
  mentions: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: vardumColors.white },
});
