import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Video } from '@/components/kit/pictures/Video';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';

type Props = {
  /** A picture that ships with the app, an address, or a record with one. */
  imageSource?: ComponentProps<typeof Image>['source'] | string;
  videoSource?: ComponentProps<typeof Video>['source'];
  imageStyle?: StyleProp<ImageStyle>;
  videoStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
};

const MARGIN_TOP = 20;
const ASPECT_RATIO = 120 / 91;

/** A picture, or a silent video that never ends, across the top of an onboarding screen. */
export function HeaderMedia({ imageSource, videoSource, imageStyle, videoStyle, wrapperStyle }: Props) {
  const { width } = useWindowDimensions();
  const size = { width, height: width / ASPECT_RATIO };
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <HeaderStatusBar barStyle="dark-content" />
      {imageSource !== undefined && (
        <Image
          source={typeof imageSource === 'string' ? { uri: imageSource } : imageSource}
          resizeMode="contain"
          style={[size, imageStyle]}
        />
      )}
      {videoSource !== undefined && (
        <Video source={videoSource} muted repeat volume={0} resizeMode="contain" style={[size, videoStyle]} />
      )}
    </View>
  );
}

/** What the media keeps free above itself, for screens that compute their layout. */
HeaderMedia.marginTop = MARGIN_TOP;
/** Width to height. */
HeaderMedia.aspectRatio = ASPECT_RATIO;

const styles = StyleSheet.create({ wrapper: { marginTop: MARGIN_TOP, alignItems: 'flex-end' } });
