import { StyleSheet, View } from 'react-native';

import { EntityShareButtons } from '@/components/shared/entity/rows/EntityShareButtons';
import type { PostRecord } from '@/core/records/post';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';

type Props = { post: PostRecord; originType?: string; isAlternateMore?: boolean };

/** The ways of sharing a post, on its page. */
export const ShareRow = ({ post, ...props }: Props) => (
  <View style={styles.row}>
    <EntityShareButtons {...props} entity={post} componentName={componentNamesForAnalytics.POST} />
  </View>
);

const styles = StyleSheet.create({ row: { paddingHorizontal: 15, paddingVertical: 10 } });
