import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { Image } from '@/components/media/Image';
import { LocationLine } from '@/components/shared/entity/compact/LocationLine';
import images from '@/core/images';
import type { AddressRecord } from '@/core/records/common';

import { PostTitle } from './PostTitle';
import { UrlRow } from './UrlRow';

type Props = {
  title?: string | null;
  location?: AddressRecord | null;
  url?: string;
  /** Address of a picture of the place on a map. */
  mapUrl?: string;
  isPostPage?: boolean;
};

/** What a passive post tells of: its name and its place, over the map where there is one, or else its address on the web. */
export function LinkPreviewMeta({ title, location, url, mapUrl, isPostPage }: Props) {
  const { width } = useWindowDimensions();
  const meta = (
    <View style={[styles.meta, Boolean(mapUrl) && styles.besideMap]}>
      {title && <PostTitle isPostPage={isPostPage}>{title}</PostTitle>}
      <LocationLine location={location} title={title} />
      {url && !mapUrl && <UrlRow url={url} />}
    </View>
  );
  if (!mapUrl) return meta;
  const map = { mapUrl, location: location ?? undefined, title: title ?? undefined };
  return (
    <View style={styles.strip}>
      <MapImage {...map} style={[styles.map, { width: Math.floor(0.45 * width) }]} imageStyle={styles.mapImage} />
      <Image
        source={images.common.gradientLeftRight}
        resizeMode="stretch"
        style={[styles.gradient, { width: Math.floor(0.8 * width) }]}
      />
      <DashedBorder />
      {meta}
      <DashedBorder style={styles.bottom} />
    </View>
  );
}

const HEIGHT = 101;

const styles = StyleSheet.create({
  meta: { gap: 3, paddingTop: 11, paddingHorizontal: 15 },
  besideMap: { width: '70%' },
  strip: { height: HEIGHT, overflow: 'hidden' },
  map: { position: 'absolute', top: 15, right: 40, height: HEIGHT },
  mapImage: { width: 292, height: 135 },
  gradient: { position: 'absolute', top: 0, left: 0, height: HEIGHT, pointerEvents: 'none' },
  bottom: { position: 'absolute', bottom: 0 },
});
