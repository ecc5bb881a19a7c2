import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { createKeptState } from '@/components/kit/hooks/keptState';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { kindOf, type Actor } from '@/components/shared/entity/actors';
import { Header } from '@/components/shared/headers/Header';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { getFirstName } from '@/core/text/names';
import { uiConstants, vardumColors } from '@/core/tokens';
import { chatTabTypes } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { snackbarTypes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import type { ChatChannel } from '@/platform/hostedChat/types';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { chatService } from '@/shell/session/chat/chatService';
import type { ChatInteraction as Interaction } from '@/shell/session/chat/conversation';
import { showSnackbar } from '@/store/actions/generalActions';
import { ErrorModal, tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { BlockedBands } from '../BlockedBands';
import { findChatTabs, type ChatTabs } from '../chatTabs';
import { createMessageId, deliver } from '../deliver';
import { InteractionBox } from './InteractionBox';
import { useStoredDraft } from '../conversation/composer/useStoredDraft';

type Props = ScreenProps<'ChatInteraction'>;

/** Where the first message of a proposal is written, or of a talk about a post. */
export function ChatInteraction({ route }: Props) {
  const { channel, user, interaction, entity } = route.params;
  const proposal = useNeededParam(channel && user && interaction && { channel, user, interaction }, route);
  const leave = () => navigationService.goBack({ key: route.key });
  return proposal && <Proposal {...proposal} entity={entity} leave={leave} />;
}

const SNACKBAR_STAY = 5000;

/** What was written and not sent stands there again, as in a conversation. */
const useKeptText = createKeptState('');

type ProposalProps = {
  channel: ChatChannel;
  /** Who is written to. */
  user: Actor & { firstName?: string };
  interaction: Interaction;
  entity?: Props['route']['params']['entity'];
  leave: () => void;
};

function Proposal({ channel, user: recipient, interaction, entity = {}, leave }: ProposalProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const senderId = useUser()?.id ?? '';
  const { id: recipientId = '', name = '' } = recipient;
  const { tabs, unblock } = useTabs(channel, senderId, recipientId);
  const draftId = [channel.id, interaction.type, interaction.entityId].join('/');
  const [text, setText] = useKeptText(draftId);
  const stored = useStoredDraft(draftId, { isWanted: text === '', onFound: found => setText(since => since || found) });
  useUnsavedWork(text.trim() !== '');
  const [isSent, setIsSent] = useState(false);
  /** The same words are one message, however often they are sent. */
  const attempt = useRef({ text: '', id: '' });

  const { submit, isBusy } = useSubmit(
    async () => {
      const words = text.trim();
      if (attempt.current.text !== words) attempt.current = { text: words, id: createMessageId() };
      await deliver(channel, { ...attempt.current, isFromContext: true, interaction });
      setIsSent(true);
      setText(() => '');
      stored.forget();
      analytics.actionEvents.chatMessageAction({ senderId, recipientId }).dispatch();
      leave();
      const snackbar = { snackbarType: snackbarTypes.CHAT, user: recipient, channelId: channel.cid };
      dispatch(showSnackbar(snackbar, { dismissAfter: SNACKBAR_STAY }));
    },
    err => {
      const message = `Failed to send interaction message, senderId - ${senderId}, recipientId - ${recipientId}`;
      Logger.error({ errType: 'chat', err: { message, err } });
      ErrorModal.showAlert();
    },
  );

  const write = (words: string) => {
    setText(() => words);
    stored.saveSoon(words);
  };
  const firstName = kindOf(recipient) === entityTypes.PAGE ? name : recipient.firstName || getFirstName(name);
  const say = (part: string) => t(`chat.interactions.${interaction.type}.interaction_screen.${part}`, { firstName });
  const { BLOCKED } = chatTabTypes;
  const maySend = tabs.channelTab && tabs.channelTab !== BLOCKED && tabs.participantChannelTab !== BLOCKED;
  const isDisabled = !maySend || !text.trim() || isSent;
  return (
    <KeyboardAvoidingView style={styles.page}>
      <Header hasBackButton title={say('header_title')} />
      <BlockedBands {...tabs} onUnblock={unblock} />
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <InteractionBox type={interaction.type} firstName={firstName} post={entity} />
        <DashedBorder style={styles.rule} />
        <TextArea
          autoFocus
          value={text}
          onChange={write}
          placeholder={say('input_placeholder')}
          aria-label={say('input_placeholder')}
          defaultHeight={uiConstants.ROOM_TO_WRITE}
          style={styles.text}
          testID="chatInteractionInput"
        />
      </KeyboardAwareScrollView>
      <View style={styles.foot}>
        <NewTextButton
          size="big55"
          busy={isBusy}
          disabled={isDisabled}
          withShadow={!isDisabled}
          customColor={isDisabled ? `${vardumColors.green}40` : vardumColors.green}
          iconName="paper-plane"
          iconWeight="solid"
          iconStyle={styles.onGreen}
          textStyle={styles.onGreen}
          onPress={() => void submit()}
          testID="chatInteractionSubmitBtn">
          {say('cta_button')}
        </NewTextButton>
      </View>
    </KeyboardAvoidingView>
  );
}

/** Who has blocked whom. The conversation with a page tells it, of others the server is asked. */
function useTabs(channel: ChatChannel, memberId: string, participantId: string) {
  const dispatch = useAppDispatch();
  const isWithPage = chatService.isPageChannel({ channel });
  const [tabs, setTabs] = useState<ChatTabs>(() =>
    isWithPage
      ? {
          channelTab: chatService.getChannelTabById({ channel, id: memberId }),
          participantChannelTab: chatTabTypes.PAGES,
        }
      : {},
  );
  const ask = useEffectEvent(() => {
    if (isWithPage) return;
    dispatch(findChatTabs(participantId)).then(setTabs, err =>
      Logger.error({ errType: 'chat', err: { message: 'Failed to get chat status', err } }),
    );
  });
  useEffect(() => ask(), []);

  const unblock = () => {
    setTabs({ ...tabs, channelTab: chatTabTypes.INBOX });
    dispatch(apiCommand('users.chatUnblockUser', { chatParticipantId: participantId })).catch((error: unknown) => {
      setTabs(tabs);
      tellFailure(error);
    });
  };
  return { tabs, unblock };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  content: { flexGrow: 1, gap: 15, padding: 15, paddingBottom: 0 },
  rule: { marginTop: 5 },
  text: { flexGrow: 1 },
  foot: { padding: 15, paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM + 15 },
  onGreen: { color: vardumColors.white },
});
