import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { OverlayText } from '@/components/kit/texts/OverlayText';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import type { MediaRecord } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';

import type { Actor } from '../actors';

type Props = {
  entityId: string;
  entityType: string;
  picture?: MediaRecord | null;
  actor?: Actor | null;
  /** Of pictures and videos, this one included. */
  count?: number;
};

/** The small picture beside the title: of the entity, else of whoever stands behind it. */
export function CompactPicture({ entityId, entityType, picture, actor, count = 1 }: Props) {
  const isVideo = picture?.type === mediaTypes.VIDEO;
  return (
    <View>
      {isVideo ? (
        <View style={styles.video}>
          <Image source={{ uri: picture.thumbnail }} style={styles.still} />
          <Image source={images.common.gradientDownTop} resizeMode="stretch" style={[styles.still, styles.over]} />
          <View style={styles.play}>
            <AwesomeIcon name="play" weight="solid" size={10} color={vardumColors.white} />
          </View>
        </View>
      ) : (
        <Avatar
          size="bigRounded"
          linkable={false}
          entityId={entityId}
          entityType={entityType === entityTypes.POST ? entityTypes.USER : entityType}
          thumbnail={picture?.url || picture?.thumbnail || actor?.media?.thumbnail}
          name={actor?.name}
          themeColor={actor?.themeColor}
        />
      )}
      {count > 1 && <OverlayText text={`+ ${count - 1}`} borderRadius={isVideo ? 10 : 15} />}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { alignItems: 'center', justifyContent: 'center', width: 60, height: 60 },
  still: { width: 60, height: 60, borderRadius: 10 },
  over: { position: 'absolute' },
  play: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: vardumColors.white80,
    backgroundColor: vardumColors.halfRealBlack,
  },
});
