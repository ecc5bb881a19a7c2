import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import images from '@/core/images';

import { Picture } from '../pictures/Picture';

type Props = { style?: StyleProp<ImageStyle> };

/** A dotted rule: platforms draw no dots on one side of a box alone. */
export function DashedBorder({ style }: Props) {
  return <Picture source={images.common.dotted_border} style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { width: '100%', height: 1 },
});
