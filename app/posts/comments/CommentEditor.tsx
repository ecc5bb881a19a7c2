import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { useDraft } from '@/components/shared/commentComposer/useDraft';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import {
  enrichInputTextWithMentionsList,
  getTrimmedTextWithMentionEntities,
} from '@/components/shared/mentions/mentionUtils';
import { TextArea, type TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import type { CommentRecord } from '@/core/records/comment';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam, useNeededParam } from '@/shell/navigation/useNeededParam';
import type { CommentEdit } from '@/store/actions/commentActions';
import { useAppSelector } from '@/store/hooks';

export type EditedComment = { comment: CommentRecord; editComment: (edited: CommentEdit) => Promise<void> };

/** Changes the words of a comment. A link can open the screen, but not say which comment: then it closes. */
export function CommentEditor({ route }: ScreenProps<'CommentEditor'>) {
  const comment = useNeededParam(route.params.comment, route);
  const editComment = useCallbackParam(route.params.editComment, route);
  const close = () => navigationService.goBack({ key: route.key });
  return comment && editComment && <Editor comment={comment} editComment={editComment} onClose={close} />;
}

function Editor({ comment, editComment, onClose }: EditedComment & { onClose: () => void }) {
  const { t } = useTexts();
  const user = useUser();
  const [written] = useState(() => {
    const { text, mentionsList } = enrichInputTextWithMentionsList(comment);
    return { text, mentions: mentionsList };
  });
  const { draft, change } = useDraft(written);
  const { text, mentions: mentionsList } = draft;
  const field = useRef<TextAreaHandle>(null);
  // The menu that leads here holds the focus until it has faded away.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(timer);
  }, []);
  const hasFoundMentions = useAppSelector(({ mentions }) => Boolean(mentions.searchMentions.results?.length));

  const save = async () => {
    keyboard.dismiss();
    await editComment({ text: getTrimmedTextWithMentionEntities(text, mentionsList), mentionsList });
    return onClose;
  };
  const wayOut = useWayOut({ isChanged: text !== written.text, leave: onClose });

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        title={t('comment.title')}
        cancelAction={wayOut.leave}
        doneText={t('header.update_button')}
        doneAction={() => wayOut.send(save)}
        isDoneBtnActive={text.trim() !== ''}
        testID="updateCommentBtn"
      />
      <KeyboardAwareScrollView contentContainerStyle={styles.row}>
        <Avatar
          size="small"
          linkable={false}
          entityId={user?.id}
          name={user?.name}
          themeColor={user?.themeColor}
          thumbnail={user?.media?.thumbnail}
        />
        <TextArea
          ref={field}
          value={text}
          onChange={change}
          withMentions
          clearMentions={false}
          defaultHeight={80}
          placeholder={t('comment.comment_placholder')}
          style={styles.text}
          testID="commentEditorInput"
        />
      </KeyboardAwareScrollView>
      {hasFoundMentions && (
        <View style={styles.mentions}>
          <SearchMentionsResults />
        </View>
      )}
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  row: { flexDirection: 'row', gap: 10, padding: 15 },
  text: { flex: 1 },
  mentions: { flexShrink: 1, marginBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
});
