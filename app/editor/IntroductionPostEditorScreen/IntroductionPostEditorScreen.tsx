import { StyleSheet } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { isIOS } from '@/core/device';
import { editModes } from '@/core/vocabulary/interface';
import { IntroductionPostEditor } from '@/posts/introduction/IntroductionPostEditor';
import type { ScreenProps } from '@/shell/navigation/screenProps';

/** A link may have opened the screen, and then all of these are texts or missing. */
export type IntroductionParams = { postId?: string; text?: string; mode?: number };

/** The introduction away from the home feed, to change what it says. */
export function IntroductionPostEditorScreen({ route: { params } }: ScreenProps<'IntroductionPostEditorScreen'>) {
  const { postId, text } = params;
  const isEdited = Boolean(postId) && Number(params.mode) === editModes.EDIT;
  return (
    <KeyboardAwareScrollView
      extraHeight={140}
      keyboardDismissMode={isIOS ? 'on-drag' : 'none'}
      contentContainerStyle={styles.content}>
      <IntroductionPostEditor mode={isEdited ? editModes.EDIT : editModes.CREATE} postId={postId} text={text} />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 15 } });
