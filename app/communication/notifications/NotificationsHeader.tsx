import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

/** A bare bar that fades into the list beneath it. */
export const NotificationsHeader = () => (
  <View style={styles.bar}>
    <Image source={images.common.gradientPaleGreyTwo} style={styles.fade} resizeMode="stretch" />
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 30, backgroundColor: vardumColors.paleGreyTwo },
  fade: { position: 'absolute', top: 30, width: '100%', height: 30, transform: [{ rotate: '180deg' }] },
});
