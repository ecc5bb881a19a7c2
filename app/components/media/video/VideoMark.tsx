import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

type Props = { width: number; height?: number; radius?: number; children: ReactNode };

/** The see-through sign in the middle of a video: a disc unless it is told otherwise. */
export const VideoMark = ({ width, height = width, radius = width / 2, children }: Props) => (
  <View style={[styles.mark, { width, height, borderRadius: radius }]}>{children}</View>
);

const styles = StyleSheet.create({
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: vardumColors.white80,
    backgroundColor: vardumColors.halfRealBlack,
  },
});
