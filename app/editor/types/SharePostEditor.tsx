import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { useTexts } from '@/i18n/useTexts';

import { EditorPage } from './fields/EditorPage';
import { PostTextArea } from './fields/PostTextArea';
import { SharedEntityPreview } from './SharedEntityPreview';
import { useSubmitRule } from './useSubmitRule';
import type { MediaEditorProps, RouteEditorProps, TypeEditorProps } from '../contract';

type Props = TypeEditorProps & MediaEditorProps & Pick<RouteEditorProps, 'sharedEntity' | 'sharedEntityType'>;

/** What the member says about something that they share; it may be nothing. */
export function SharePostEditor({ sharedEntity, sharedEntityType, ...props }: Props) {
  const { form } = props;
  const { t } = useTexts();
  const textArea = useRef<TextAreaHandle>(null);
  const isSubmitEnabled = useSubmitRule(props, { isValid: true, text: textArea });
  const kind = sharedEntity?.sharedOnCreation ? sharedEntityType : form.postType;
  return (
    <>
      {props.renderHeader({ isSubmitEnabled })}
      <EditorPage>
        <View style={styles.text}>
          <PostTextArea {...props} ref={textArea} placeholder={t(`post_editor.post_placeholders.${kind}`)} />
        </View>
        <SharedEntityPreview sharedEntity={sharedEntity} sharedEntityType={sharedEntityType} />
      </EditorPage>
    </>
  );
}

const styles = StyleSheet.create({ text: { padding: 15 } });
