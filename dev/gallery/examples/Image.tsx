import { StyleSheet, View } from 'react-native';

import { OverlayText } from '@/components/kit/texts/OverlayText';
import { Image } from '@/components/media/Image';
import images from '@/core/images';

import type { Examples } from '../examples';

const picture = images.onboarding.set_nationality_bg;

export const examples: Examples = {
  'Resize modes, and the default size': () => (
    <View style={styles.row}>
      {(['cover', 'contain', 'stretch', 'center'] as const).map(resizeMode => (
        <Image key={resizeMode} source={picture} resizeMode={resizeMode} style={styles.tile} />
      ))}
      <Image source={picture} />
    </View>
  ),
  'Credits of a stock photo': ({ name }) => (
    <Image
      source={picture}
      showCredits
      extraInfo={{
        source: 'unsplash',
        credits: { photographerName: name, photographerLink: 'https://unsplash.com/@x' },
      }}
      style={styles.wide}
    />
  ),
  'With content': () => (
    <Image source={picture} style={styles.tile}>
      <OverlayText text="+ 3" />
    </Image>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  tile: { width: 70, height: 90, borderRadius: 10, backgroundColor: '#eee' },
  wide: { width: '100%', height: 180, borderRadius: 10 },
});
