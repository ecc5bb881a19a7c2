import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Triangle } from '@/components/kit/layout/Triangle';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { translateDate } from '@/core/dates/formats';
import type { ListRecord } from '@/core/records/community';
import { commonStyles, vardumColors } from '@/core/tokens';

/** A list as a post shares it: its cover, its name and, where it holds places, how many on which map. */
export function ListSummary({ list }: { list: ListRecord }) {
  const user = useUser();
  const { createdAt, media, mapUrl, totalItems = 0 } = list;
  return (
    <View style={styles.summary}>
      <Image source={{ uri: media?.url }} style={styles.cover} />
      {mapUrl?.wide && <PlacesOnMap mapUrl={mapUrl.wide} totalItems={totalItems} />}
      <Text center size={13} color={vardumColors.b60} style={mapUrl?.wide ? styles.belowMap : styles.belowCover}>
        {translateDate(createdAt)}
      </Text>
      <Text bold center size={20} lineHeight={24} numberOfLines={2} style={styles.name}>
        {parseNamePlaceholder(list, user)}
      </Text>
    </View>
  );
}

const PlacesOnMap = ({ mapUrl, totalItems }: { mapUrl: string; totalItems: number }) => (
  <View style={styles.places}>
    <MapImage linkable={false} mapUrl={mapUrl} style={styles.map} imageStyle={styles.mapImage} />
    <View style={styles.pill}>
      <Text bold color={vardumColors.white}>
        {`${totalItems} Places`}
      </Text>
    </View>
    <View>
      <Triangle direction="down" width={20} height={15} />
      <Triangle direction="down" width={16} height={12} color={vardumColors.pinkishRed} style={styles.pointer} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  summary: { paddingBottom: 15 },
  cover: { width: '100%', height: 220 },
  belowCover: { marginTop: 10 },
  belowMap: { marginTop: 70 },
  name: { marginHorizontal: 15 },
  places: { position: 'absolute', top: 190, left: 10, right: 10, alignItems: 'center' },
  map: { position: 'absolute', top: 10, left: 0, right: 0, borderRadius: 15, ...commonStyles.shadow },
  mapImage: { height: 80, borderRadius: 15 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 2,
    borderRadius: 19,
    borderColor: vardumColors.white,
    backgroundColor: vardumColors.pinkishRed,
  },
  pointer: { position: 'absolute', left: 2 },
});
