import { StyleSheet, type ViewStyle } from 'react-native';

import { commonStyles } from '@/core/tokens';

/** The white box of a post's card; on its page a post reaches from edge to edge. */
export const cardFrame = (isPostPage = false): ViewStyle => (isPostPage ? styles.page : styles.card);

const styles = StyleSheet.create({
  card: { ...commonStyles.shadow, marginTop: 15, marginBottom: 10, marginHorizontal: 10, borderRadius: 15 },
  page: commonStyles.shadow,
});
