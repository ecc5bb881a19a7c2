import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';

/** A bare bar that fades into the list beneath it. */
export const NotificationsBar = () => (
  <View style={styles.bar}>
    <HeaderStatusBar barStyle="dark-content" />
    <Image source={images.common.gradientPaleGreyTwo} style={styles.fade} resizeMode="stretch" />
  </View>
);

const HEIGHT = uiConstants.STATUS_BAR_HEIGHT;

const styles = StyleSheet.create({
  bar: { zIndex: 1, height: HEIGHT, backgroundColor: vardumColors.paleGreyTwo },
  fade: {
    position: 'absolute',
    top: HEIGHT,
    width: '100%',
    height: 30,
    pointerEvents: 'none',
    transform: [{ rotate: '180deg' }],
  },
});
