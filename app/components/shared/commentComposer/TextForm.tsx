import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { createKeptState } from '@/components/kit/hooks/keptState';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { BadgeIcon } from '@/components/kit/pictures/BadgeIcon';
import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Image } from '@/components/media/Image';
import type { MediaExtraInfo } from '@/components/media/photoCredits';
import type { ActorRecord } from '@/core/records/common';
import type { Mention } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { tellFailure } from '@/store/ErrorModal';
import { useAppSelector } from '@/store/hooks';

import { PublisherButton } from './PublisherButton';
import { emptyDraft, useDraft, type Draft } from './useDraft';
import { usePicture } from './usePicture';
import { usePublisher } from './usePublisher';
import { useSendCorrected } from './useSendCorrected';
import { TextArea, type TextAreaHandle } from '../TextArea/TextArea';

export type WrittenComment = {
  text: string;
  /** Where the text names somebody. */
  mentions: Mention[];
  mediaUrl?: string;
  extraInfo?: MediaExtraInfo;
  publishAs: ActorRecord;
};

export type TextFormHandle = {
  focus: () => void;
  /** Empties the text. */
  reset: () => void;
};

type Props = {
  ref?: Ref<TextFormHandle>;
  /** What was written below this thread and not sent stands there again. */
  threadId: string;
  placeholder?: string;
  autoFocus?: boolean;
  /** When it fails, what was written comes back for another try. */
  onPress: (comment: WrittenComment) => Promise<void>;
  /** The member leaves, and nothing is kept for the next visit. */
  onLeaveEmpty?: () => void;
};

const useKeptDraft = createKeptState(emptyDraft);

/** An answer to an answer begins with a name that nobody has typed. */
const isTyped = ({ text, mentions: [name] }: Draft) =>
  text.trim() !== (name?.isReplyMention ? text.slice(name.startIndex, name.endIndex) : '');

/** The line at the bottom of a thread in which a comment is written, with a picture if the member likes. */
export function TextForm({ ref, threadId, placeholder, autoFocus = false, onPress, onLeaveEmpty }: Props) {
  const row = turnedRow(useIsRightToLeft());
  const input = useRef<TextAreaHandle>(null);
  const keptDraft = useKeptDraft(threadId);
  const { draft, isOnShow, change, clear, restore } = useDraft(emptyDraft, keptDraft);
  const { text, mentions } = draft;
  const { picture, setPicture, pick, remove } = usePicture(threadId);
  const isBegun = isTyped(draft) || picture !== undefined;
  useUnsavedWork(isBegun);
  const leave = useEffectEvent(() => {
    if (isBegun) return;
    const [, keep] = keptDraft;
    keep(() => emptyDraft);
    onLeaveEmpty?.();
  });
  useEffect(() => () => leave(), []);
  const [isWaitingForUpload, setIsWaitingForUpload] = useState(false);
  const progress = useAppSelector(({ uploads }) => uploads[picture?.uploadId ?? '']?.progress);
  const { publisher, hasPages, choose } = usePublisher();

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    reset: clear,
  }));

  const { submit, isBusy } = useSubmit(async () => {
    if (!publisher) return;
    // The field is emptied first: a phone drops a clearing that comes after a newer keystroke.
    clear();
    setPicture(() => undefined);
    setIsWaitingForUpload(false);
    try {
      const { url: mediaUrl, extraInfo } = picture ?? {};
      await onPress({ text, mentions, mediaUrl, extraInfo, publishAs: publisher });
    } catch (error) {
      restore(draft);
      setPicture(since => since ?? picture);
      throw error;
    }
  });

  const send = useSendCorrected(() => void submit());

  const sendUploaded = useEffectEvent(send);
  const isUploaded = Boolean(picture?.url);
  useEffect(() => {
    if (isWaitingForUpload && isUploaded) sendUploaded();
  }, [isWaitingForUpload, isUploaded]);

  const isUploading = Boolean(picture && !picture.url && !picture.hasFailed);
  const canSend =
    Boolean(text.trim() || picture) && !picture?.hasFailed && !isBusy && !(isWaitingForUpload && isUploading);

  return (
    <View>
      {isWaitingForUpload && isUploading && <ProgressBar progress={progress ?? 0} color={vardumColors.green} />}
      <View style={[row, styles.row]}>
        {hasPages && publisher && <PublisherButton publisher={publisher} onSelect={choose} />}
        <TextArea
          ref={input}
          value={text}
          onChange={change}
          placeholder={placeholder}
          withMentions={isOnShow}
          clearMentions={false}
          autoFocus={autoFocus}
          // Or an iPhone corrects the last word after it has been sent, and writes it anew.
          autoCorrect={!isBusy || text !== ''}
          defaultHeight={25}
          maxHeight={MAX_LINES * LINE_HEIGHT}
          style={styles.text}
          testID="commentInput"
        />
        {picture ? (
          <View style={styles.slot}>
            <Image source={{ uri: picture.uri }} style={[styles.picture, picture.hasFailed && styles.failed]} />
            <BadgeIcon
              icon="close"
              onPress={() => {
                setIsWaitingForUpload(false);
                remove();
              }}
              testID="removePictureBtn"
              style={styles.remove}
            />
          </View>
        ) : (
          <IconButton
            {...keepFocus}
            name="camera"
            size="large"
            iconSize={25}
            onPress={() => void pick(() => input.current?.focus()).catch(tellFailure)}
            testID="commentCameraBtn"
          />
        )}
        <IconButton
          {...keepFocus}
          name="send"
          size="large"
          iconColor="green"
          disabled={!canSend}
          onPress={() => (isUploading ? setIsWaitingForUpload(true) : send())}
          testID="sendCommentBtn"
        />
      </View>
    </View>
  );
}

const MAX_LINES = 5;
const LINE_HEIGHT = 22;

const styles = StyleSheet.create({
  row: {
    gap: 5,
    minHeight: 51,
    paddingHorizontal: 10,
    borderTopWidth: 1,
    borderTopColor: vardumColors.disabledGrey,
    backgroundColor: vardumColors.white,
  },
  text: { flex: 1, marginVertical: 10 },
  slot: { width: 45, height: 40 },
  picture: { width: 40, height: 40, borderWidth: 1, borderRadius: 3, borderColor: vardumColors.greyB90 },
  failed: { opacity: 0.4 },
  remove: { left: 'auto', bottom: 'auto', top: -6, right: 0 },
});
