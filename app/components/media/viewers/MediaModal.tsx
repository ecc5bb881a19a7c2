import { StyleSheet, View } from 'react-native';

import { uiConstants } from '@/core/tokens';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { ViewerScreen } from '../gallery/ViewerScreen';
import { ZoomableImage } from '../gallery/ZoomableImage';
import { ImageCredits } from '../ImageCredits';

type Props = ScreenProps<'MediaModal'>;

/** One picture, such as a cover, over the whole screen. */
export const MediaModal = ({ route: { params } }: Props) => (
  <ViewerScreen>
    <View style={styles.picture}>
      <ZoomableImage source={{ uri: params.mediaUri }} ratio={params.mediaRatio} />
    </View>
    {params.extraInfo && <ImageCredits extraInfo={params.extraInfo} marginBottom={uiConstants.FOOTER_MARGIN_BOTTOM} />}
  </ViewerScreen>
);

const styles = StyleSheet.create({
  picture: { flex: 1, marginTop: 60, marginBottom: 91 },
});
