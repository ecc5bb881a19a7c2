import { StyleSheet } from 'react-native';

/** What the editors in the filter's sheet have in common. */
export const editorStyles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingBottom: 60 },
});
