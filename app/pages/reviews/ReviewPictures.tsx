import { Pressable, StyleSheet, View } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import type { MediaRecord } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  pictures: MediaRecord[];
  /** As the words above them. */
  isRightToLeft: boolean;
};

const SHOWN = 3;

/** The first pictures of a review; the last one tells how many more there are. */
export function ReviewPictures({ pictures, isRightToLeft }: Props) {
  const others = pictures.length - SHOWN;
  const open = (initialSlide: number) =>
    navigationService.navigate(screenNames.MediaGalleryModal, {
      medias: pictures,
      initialSlide,
      transition: { fade: true },
    });
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      {pictures.slice(0, SHOWN).map(({ url, thumbnail }, index) => (
        <Pressable key={url ?? index} role="button" onPress={() => open(index)} style={styles.picture}>
          <Image source={{ uri: thumbnail || url }} style={styles.fill} />
          {index === SHOWN - 1 && others > 0 && (
            <View style={[styles.fill, styles.others]}>
              <Text bold size={16} color={vardumColors.white}>
                {`+${others}`}
              </Text>
            </View>
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, marginTop: 12 },
  picture: { width: 55, height: 55, overflow: 'hidden', borderRadius: 8 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  others: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.halfRealBlack },
});
