import { StyleSheet } from 'react-native';

import { RichTextShowAndEdit, type RichTextShowAndEditProps } from '@/components/richTextEditor/RichTextShowAndEdit';
import { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles } from '@/core/tokens';

/** A rich text among the other fields of an editor. */
export const RichTextField = (props: RichTextShowAndEditProps) => (
  <RichTextShowAndEdit {...props} style={styles.field} />
);

const styles = StyleSheet.create({
  field: { ...postEditorCommonStyles.bottomBorder, minHeight: POST_EDITOR_FIELD_HEIGHT, paddingVertical: 15 },
});
