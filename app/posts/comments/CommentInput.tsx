import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { createKeptState } from '@/components/kit/hooks/keptState';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { useKeyboard } from '@/components/kit/hooks/useKeyboard';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { TextForm, type TextFormHandle, type WrittenComment } from '@/components/shared/commentComposer/TextForm';
import { getTrimmedTextWithMentionEntities } from '@/components/shared/mentions/mentionUtils';
import type { CommentRecord } from '@/core/records/comment';
import { uiConstants, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { SearchMentionsResultsList } from '@/search/results/SearchMentionsResultsList';
import { createComment } from '@/store/actions/commentActions';
import { addNewMention } from '@/store/actions/mentionActions';
import type { CommentContext } from '@/store/actionTypes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type CommentInputHandle = {
  /** Begins an answer to a comment. */
  handleCommentItemReply: (answered: { comment: CommentRecord; contextEntity: CommentContext }) => void;
};

type Props = {
  ref?: Ref<CommentInputHandle>;
  /** What the thread is about. */
  contextEntity: CommentContext;
  /** The group or page in which a post stands. */
  feedContextId?: string;
  placeHolder?: string;
  showKeyboard?: boolean;
  /** What covers the top of the thread stays clear of the mentions that are found. */
  mentionsTop?: number;
  /** The thread. */
  children: ReactNode;
};

type Reply = { name: string; contextEntity: CommentContext };

/** Whom the words that are kept were for. */
const useKeptReply = createKeptState<Reply | undefined>(undefined);

/** A thread with the field below it in which the member joins in. */
export function CommentInput({
  ref,
  contextEntity,
  feedContextId,
  placeHolder,
  showKeyboard,
  mentionsTop = 0,
  children,
}: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const form = useRef<TextFormHandle>(null);
  const [reply, setReply] = useKeptReply(contextEntity.id);
  const isOnShow = useIsOnShow();
  const { isKeyboardShown } = useKeyboard();
  const isFindingMentions = useAppSelector(({ mentions: { searchMentions } }) =>
    Boolean(searchMentions.results?.length || searchMentions.isSearching),
  );

  useImperativeHandle(ref, () => ({
    handleCommentItemReply: ({ comment: { id, actor }, contextEntity: answered }) => {
      const { id: objectID, type: entityType = entityTypes.USER, name = '' } = actor ?? {};
      // Replies hang one level deep: an answer to one names whom it answers.
      const isReplyToReply = answered.type === entityTypes.COMMENT;
      if (isReplyToReply) {
        dispatch(addNewMention({ isReplyMention: true, entity: { objectID, entityType, name } }));
      }
      const next = { name, contextEntity: isReplyToReply ? answered : { type: entityTypes.COMMENT, id } };
      setReply(() => next);
      form.current?.focus();
    },
  }));

  const send = async ({ text, mentions, mediaUrl, extraInfo, publishAs }: WrittenComment) => {
    setReply(() => undefined);
    const { id, name, media, themeColor, type } = publishAs;
    try {
      await dispatch(
        createComment({
          actor: { id, name, media, themeColor, type },
          text: text && getTrimmedTextWithMentionEntities(text, mentions),
          mentions,
          mediaUrl,
          extraMediaInfo: extraInfo,
          contextEntity: reply?.contextEntity ?? contextEntity,
          topContextEntity: contextEntity,
          feedContextId,
          publisherId: id,
          publisherType: type,
        }),
      );
    } catch (error) {
      // The words come back, and with them whom they were for.
      setReply(since => since ?? reply);
      throw error;
    }
  };

  const cancelReply = () => {
    setReply(() => undefined);
    form.current?.reset();
  };
  const header = reply && t('comment.reply_header', { name: reply.name });

  return (
    <View style={[styles.page, !isKeyboardShown && styles.aboveEdge]}>
      <View style={styles.page}>
        {children}
        {isOnShow && isFindingMentions && (
          <View style={[styles.mentions, { top: mentionsTop }]}>
            <SearchMentionsResultsList />
          </View>
        )}
      </View>
      {header && (
        <TurningRow text={header} style={styles.reply}>
          <TranslatedText size={13} lineHeight={18} color={vardumColors.b60} style={styles.replyText}>
            {header}
          </TranslatedText>
          <IconButton name="close" size="small" iconSize={14} onPress={cancelReply} testID="cancelReplyBtn" />
        </TurningRow>
      )}
      <TextForm
        ref={form}
        threadId={contextEntity.id}
        placeholder={placeHolder ?? t(reply ? 'comment.reply_placholder' : 'comment.comment_placholder')}
        autoFocus={showKeyboard}
        onPress={send}
        onLeaveEmpty={() => setReply(() => undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  aboveEdge: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  mentions: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: vardumColors.white },
  reply: {
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: vardumColors.disabledGrey,
    backgroundColor: vardumColors.white,
  },
  replyText: { flex: 1 },
});
