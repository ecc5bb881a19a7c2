import { Image as CachedImage, type ImageProps } from 'expo-image';
import { Children, useEffect, type ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

import { Logger } from '@/telemetry/log/Logger';

import { resolvePictureSource } from './pictureSource';

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

export type PictureProps = Omit<ImageProps, 'source' | 'style' | 'resizeMode' | 'contentFit'> & {
  /** A picture that ships with the app, or a record with an address. */
  source?: ImageSourcePropType | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: keyof typeof fits;
  /** 50 by 50 points where the style names no size. */
  withInitialDimensions?: boolean;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** How the kit itself shows pictures; above it, `Image` of the media components can name the photographer as well. */
export function Picture({
  source,
  style,
  resizeMode = 'cover',
  withInitialDimensions = true,
  alt = '',
  children,
  ...imageProps
}: PictureProps) {
  if (!source) return null;
  const shown = resolvePictureSource(source);
  if (!shown) return <RefusedPicture source={source} />;

  // In a list of styles, a browser's view passes over what a later one takes back, as the width of a stretched picture.
  const look = StyleSheet.flatten([withInitialDimensions && styles.initial, style]);
  const content = Children.toArray(children);
  // On Android a picture takes all touches itself, whatever its style says, and a view doesn't.
  const isInView = content.length > 0 || 'pointerEvents' in look;
  const image = (
    <CachedImage
      cachePolicy="memory-disk"
      accessibilityLabel={alt}
      // A row of a list that is drawn for somebody else doesn't show the picture of before.
      recyclingKey={addressOf(shown)}
      {...imageProps}
      source={shown}
      contentFit={fits[resizeMode]}
      style={isInView ? StyleSheet.absoluteFill : look}
    />
  );
  if (!isInView) return image;
  return (
    <View style={[look, styles.frame]}>
      {image}
      {content}
    </View>
  );
}

const addressOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

function RefusedPicture({ source }: { source: ImageSourcePropType }) {
  const uri = addressOf(source)?.trim();
  useEffect(() => {
    if (uri) Logger.debug({ message: 'Not showing image', uri, source });
  }, [uri, source]);
  return null;
}

const styles = StyleSheet.create({
  initial: { width: 50, height: 50 },
  frame: { overflow: 'hidden' },
});
