import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/media/Image';
import images from '@/core/images';

type Props = { marginBottom?: number; children?: ReactNode };

/** The top of a step, on a map. */
export const TopSectionBg = ({ marginBottom = 0, children }: Props) => (
  <View style={[styles.section, { marginBottom }]}>
    <Image source={images.onboarding.steps_header_bg} resizeMode="stretch" style={styles.background} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { minHeight: 260 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
