import { StyleSheet, View } from 'react-native';

import { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';
import { Image } from '@/components/media/Image';
import type { MediaRecord } from '@/core/records/common';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';

import { ListCoverPlaceholder } from '../lists/ListCoverPlaceholder';

type Props = { media?: MediaRecord | null; entityType: string; postType?: string };

/** The picture over the whole width of a card. */
export function WideImage({ media, entityType, postType }: Props) {
  if (media?.type === mediaTypes.VIDEO) return null;
  const uri = media?.url || media?.thumbnail;
  if (uri) return <Image source={{ uri }} style={styles.picture} />;
  if (entityType === entityTypes.LIST) return <ListCoverPlaceholder style={styles.picture} />;
  return (
    <View style={styles.picture}>
      <EntityImagePlaceholder size="big" resizeMode="contain" entityType={entityType} postType={postType} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 220, overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
