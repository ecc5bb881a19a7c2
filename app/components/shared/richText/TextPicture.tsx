import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Image } from '@/components/media/Image';
import { vardumColors } from '@/core/tokens';

/** A picture in a text, which doesn't tell its size. Until it is there, it takes the room of a photo. */
export function TextPicture({ uri }: { uri: string }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <Image
      source={{ uri }}
      withInitialDimensions={false}
      onLoad={({ source }) => setSize(source)}
      onError={() => setHasFailed(true)}
      style={[styles.picture, size ? { width: size.width, aspectRatio: size.width / size.height } : styles.expected]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { maxWidth: '100%' },
  expected: { width: '100%', aspectRatio: 3 / 2, backgroundColor: vardumColors.b97 },
});
