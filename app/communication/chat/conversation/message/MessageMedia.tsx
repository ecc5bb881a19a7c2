import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { LoadingImage } from '@/components/media/LoadingImage';
import { VideoThumbnail } from '@/components/media/video/VideoThumbnail';
import { clamp } from '@/core/collections';
import { mediaTypes } from '@/core/vocabulary/media';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import type { ChatMessage } from '@/platform/hostedChat/types';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  attachment: NonNullable<ChatMessage['attachments']>[number];
  width: number;
  onLongPress: () => void;
};

const MIN_HEIGHT = 150;
const MAX_HEIGHT = 300;
const MAX_VIDEO_HEIGHT = 180;

/** The picture or video of a message. Anything else that others may send draws nothing. */
export function MessageMedia({ attachment, width, onLongPress }: Props) {
  const { t } = useTexts();
  const { type, image_url, thumb_url, asset_url, ratio, status, duration } = attachment;

  const uri = image_url || thumb_url;
  if (type === mediaTypes.IMAGE && uri) {
    const height = ratio ? clamp(width / ratio, MIN_HEIGHT, MAX_HEIGHT) : MIN_HEIGHT;
    const open = () =>
      navigationService.navigate(screenNames.MediaGalleryModal, {
        medias: [{ type: mediaTypes.IMAGE, url: uri, ratio }],
        transition: { fade: true },
      });
    return (
      <Touchable
        aria-label={t('communication_center.conversations.image_message')}
        activeOpacity={1}
        hitSlop={0}
        onPress={open}
        onLongPress={onLongPress}
        testID="chatMessageImage"
        style={{ width, height }}>
        <LoadingImage uri={uri} resizeMode="cover" style={styles.picture} />
      </Touchable>
    );
  }

  if (type === mediaTypes.VIDEO && asset_url) {
    const media = { type: mediaTypes.VIDEO, url: asset_url, thumbnail: thumb_url, ratio };
    return (
      <View style={{ width }}>
        <VideoThumbnail
          media={{ ...media, videoStatus: status, duration }}
          width={width}
          maxHeight={MAX_VIDEO_HEIGHT}
        />
      </View>
    );
  }
  return null;
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
