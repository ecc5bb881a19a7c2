import { StyleSheet } from 'react-native';

import { RichTextShowAndEdit, type RichTextShowAndEditProps } from '@/components/richTextEditor/RichTextShowAndEdit';
import { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles } from '@/core/tokens';

import { getLabelColor, MissingMark } from './MissingMark';

/** A rich text among the other fields of an editor. */
export const RichTextField = ({ isMissing = false, ...props }: RichTextShowAndEditProps & { isMissing?: boolean }) => (
  <MissingMark isMissing={isMissing}>
    <RichTextShowAndEdit {...props} placeholderColor={getLabelColor(isMissing)} style={styles.field} />
  </MissingMark>
);

const styles = StyleSheet.create({
  field: { ...postEditorCommonStyles.bottomBorder, minHeight: POST_EDITOR_FIELD_HEIGHT, paddingVertical: 15 },
});
