import { StyleSheet, View } from 'react-native';

import { uiConstants } from '@/core/tokens';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

import { ViewerScreen } from '../gallery/ViewerScreen';
import { ZoomableImage } from '../gallery/ZoomableImage';
import { ImageCredits } from '../ImageCredits';

type Props = ScreenProps<'MediaModal'>;

/** One picture, such as a cover, over the whole screen. */
export function MediaModal({ route }: Props) {
  const { mediaUri, mediaRatio, extraInfo } = route.params;
  const uri = useNeededParam(mediaUri || undefined, route);
  return (
    uri && (
      <ViewerScreen>
        <View style={styles.picture}>
          <ZoomableImage source={{ uri }} ratio={mediaRatio} />
        </View>
        {extraInfo && <ImageCredits extraInfo={extraInfo} marginBottom={uiConstants.FOOTER_MARGIN_BOTTOM} />}
      </ViewerScreen>
    )
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, marginTop: 60, marginBottom: 91 },
});
