import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { createKeptState } from '@/components/kit/hooks/keptState';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { emptyDraft, useDraft } from '@/components/shared/commentComposer/useDraft';
import { getTextWithoutMentions, getTrimmedTextWithMentionLinks } from '@/components/shared/mentions/mentionUtils';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import type { UserRecord } from '@/core/records/member';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import type { ChatChannel, ChatUser } from '@/platform/hostedChat/types';
import { clearMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch } from '@/store/hooks';

import { ChatImageButtons } from './ChatImageButtons';
import { MessageIndicator } from './MessageIndicator';
import { tellSentMessage } from './tellSentMessage';
import { usePhotos } from './usePhotos';
import { useStoredDraft } from './useStoredDraft';
import { useTypingUser } from './useTypingUser';
import type { MessageDraft } from '../../deliver';

type Props = {
  channel: ChatChannel;
  /** Shows the message at once, and settles when it has arrived or failed. */
  sendMessage: (message: MessageDraft) => Promise<void>;
  participant: Partial<ChatUser>;
  ownUser: UserRecord;
  /** Without a connection nothing can be written. */
  isDisabled: boolean;
  isInitKeyboardOpen: boolean;
  /** The member has come from something that the two talk about. */
  isFromContext?: boolean;
  isPageChannel: boolean;
};

/** One for all screens on which the conversation is open. */
const useKeptDraft = createKeptState(emptyDraft);

/** The field at the bottom of a conversation, with what goes on there above it. */
export function ChatMessageInput({
  channel,
  sendMessage,
  participant,
  ownUser,
  isDisabled,
  isInitKeyboardOpen,
  isFromContext,
  isPageChannel,
}: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const channelId = channel.id ?? '';
  const { draft, isOnShow, change, clear, restore } = useDraft(emptyDraft, useKeptDraft(channelId));
  const stored = useStoredDraft(channelId, {
    isWanted: draft === emptyDraft,
    onFound: text => restore({ text, mentions: [] }),
  });
  const typingUser = useTypingUser({ channel, participant, ownUserId: ownUser.id });

  const send = async (message: MessageDraft) => {
    const sent = sendMessage(message);
    tellSentMessage({ channel, participant, ownUser, isPageChannel });
    await sent;
  };
  const photos = usePhotos(send);

  useEffect(() => () => void dispatch(clearMentionsList()), [dispatch]);

  const write = (text: string) => {
    const { mentions } = change(text);
    stored.saveSoon(getTextWithoutMentions(text, mentions));
    channel.keystroke().catch(() => {});
  };
  const handleFormSubmit = () => {
    const text = getTrimmedTextWithMentionLinks(draft.text, draft.mentions);
    clear();
    stored.forget();
    void send({ text, ...(isFromContext && { isFromContext }) });
    channel.stopTyping().catch(() => {});
  };

  const hasText = draft.text.trim() !== '';
  return (
    <View>
      <MessageIndicator
        typingUser={typingUser}
        isUploadingMedia={photos.isUploading}
        isUploadError={photos.hasFailed}
        hideUploadErrorIndicator={photos.forgetFailure}
      />
      <View style={[styles.row, isDisabled && styles.disabled]}>
        <View style={styles.box}>
          <TextArea
            value={draft.text}
            onChange={write}
            placeholder={t('chat.form_input_placeholder')}
            aria-label={t('chat.form_input_placeholder')}
            withMentions={isOnShow}
            clearMentions={false}
            autoFocus={isInitKeyboardOpen}
            editable={!isDisabled}
            defaultHeight={LINE}
            maxHeight={4 * LINE}
            backgroundColor={vardumColors.transparent}
            style={styles.text}
            testID="chatInput"
          />
          {hasText && (
            <Touchable
              {...keepFocus}
              disabled={isDisabled}
              onPress={handleFormSubmit}
              hitSlop={uiConstants.BTN_HITSLOP_15}
              testID="chatSubmitBtn">
              <Text bold size={16} lineHeight={LINE} color={isDisabled ? vardumColors.b60 : vardumColors.green}>
                {t('chat.send_button')}
              </Text>
            </Touchable>
          )}
        </View>
        {!hasText && <ChatImageButtons onGallery={photos.pickFromGallery} onCamera={photos.takeWithCamera} />}
      </View>
    </View>
  );
}

const LINE = 22;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.white,
  },
  disabled: { backgroundColor: vardumColors.b97 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    minHeight: 50,
    paddingVertical: 13,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: vardumColors.b90,
  },
  text: { flex: 1 },
});
