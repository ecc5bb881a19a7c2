import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Separator } from '@/components/kit/layout/Separator';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

import { BUTTON_SIDE, COVER_HEIGHT } from './measures';

const look = { backgroundColor: vardumColors.veryLightBlue, marginRight: 0, marginBottom: 0 };
const buttons = ['a', 'b', 'c', 'd'];

/** Stands for an event's page while the event loads. */
export const EventLoadingState = () => (
  <View style={[styles.page, mirrored(useIsRightToLeft())]} testID="eventLoadingState">
    <View style={styles.cover}>
      <Image source={images.common.whiteGradientBottom} resizeMode="stretch" style={styles.fading} />
    </View>
    <View style={styles.titles}>
      <PlaceholderRectangle {...look} width="70%" height={15} />
      <PlaceholderRectangle {...look} width="50%" height={25} />
      <PlaceholderRectangle {...look} width="40%" height={12} />
    </View>
    <View style={styles.buttons}>
      {buttons.map(button => (
        <View key={button} style={styles.button}>
          <PlaceholderRectangle {...look} width={BUTTON_SIDE} height={BUTTON_SIDE} borderRadius={BUTTON_SIDE / 2} />
          <PlaceholderRectangle {...look} width={50} height={10} borderRadius={5} />
        </View>
      ))}
    </View>
    <Separator height={5} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  cover: { justifyContent: 'flex-end', height: COVER_HEIGHT, backgroundColor: vardumColors.veryLightBlue },
  fading: { width: '100%', height: COVER_HEIGHT / 2 },
  titles: { gap: 12, padding: 15 },
  buttons: { flexDirection: 'row', paddingHorizontal: 15, paddingVertical: 20 },
  button: { flex: 1, alignItems: 'center', gap: 8 },
});
