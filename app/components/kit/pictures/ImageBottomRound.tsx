import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import images from '@/core/images';

import { Picture } from './Picture';

type Props = {
  source?: ImageSourcePropType;
  /** Counts when there is no `source`. */
  mediaUrl?: string;
  height?: number;
  withBorderRadius?: boolean;
};

/** A header's picture, whose lower edge curves into the page. */
export function ImageBottomRound({ source, mediaUrl, height = 210, withBorderRadius = true }: Props) {
  return (
    <View>
      <Picture
        source={source ?? { uri: mediaUrl }}
        style={[styles.layer, { height }, withBorderRadius && styles.roundTop]}
      />
      <Picture
        source={images.common.bottomRoundedBorder}
        resizeMode="stretch"
        style={[styles.layer, styles.mask, { height }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { width: '100%' },
  roundTop: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  mask: { position: 'absolute', top: 0, left: 0 },
});
