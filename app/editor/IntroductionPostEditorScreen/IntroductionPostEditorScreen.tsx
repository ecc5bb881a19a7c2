import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { Header } from '@/components/shared/headers/Header';
import { isIOS } from '@/core/device';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { IntroductionPostEditor } from '@/posts/introduction/IntroductionPostEditor';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

/** A link may have opened the screen, and then all of these are texts or missing. */
export type IntroductionParams = { postId?: string; text?: string; mode?: number };

/** The introduction away from the home feed, to change what it says. */
export function IntroductionPostEditorScreen({ route }: ScreenProps<'IntroductionPostEditorScreen'>) {
  const { postId, text = '', mode } = route.params;
  const { t } = useTexts();
  const [written, setWritten] = useState(text);
  const isEdited = Boolean(postId) && Number(mode) === editModes.EDIT;
  const wayOut = useWayOut({
    isChanged: isEdited && written !== text,
    leave: () => navigationService.goBack({ key: route.key }),
  });
  return (
    <>
      <Header hasBackButton backAction={wayOut.leave} title={t('posts.introduction.screen_header')} />
      <KeyboardAwareScrollView
        extraHeight={140}
        keyboardDismissMode={isIOS ? 'on-drag' : 'none'}
        contentContainerStyle={styles.content}>
        <IntroductionPostEditor
          mode={isEdited ? editModes.EDIT : editModes.CREATE}
          postId={postId}
          text={text}
          onWrite={setWritten}
          send={wayOut.send}
        />
      </KeyboardAwareScrollView>
      {wayOut.question}
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 15 } });
