import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useLandscape } from '@/components/kit/hooks/useLandscape';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

import { ViewerScreen } from '../gallery/ViewerScreen';
import { getStill, getVideoAddress } from '../mediaItem';
import { VideoPlayer } from '../video/VideoPlayer';

type Props = ScreenProps<'PostVideoModal'>;

/** One video over the whole screen, which may be turned here. */
export function PostVideoModal({ route }: Props) {
  const media = useNeededParam(route.params.media, route);
  const isLandscape = useLandscape();
  const { width, height } = useWindowDimensions();
  return (
    media && (
      <ViewerScreen hasCloseButton={!isLandscape}>
        <View style={[styles.content, !isLandscape && styles.upright]}>
          <VideoPlayer
            url={getVideoAddress(media)}
            poster={getStill(media)}
            width={width}
            maxHeight={isLandscape ? height : height - 150}
            ratio={media.ratio}
            paused={false}
            landscapeMode={isLandscape}
          />
        </View>
      </ViewerScreen>
    )
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center' },
  upright: { marginTop: 60, marginBottom: 90 },
});
