import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Triangle } from '@/components/kit/layout/Triangle';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { ListCoverPlaceholder } from '@/components/shared/entity/lists/ListCoverPlaceholder';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import type { ListRecord } from '@/core/records/community';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

type Props = {
  /** A post brings the whole list; elsewhere its id names one that is loaded. */
  data: string | ListRecord;
  /** It fills the frame of a post. */
  isShared?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A list in short: its cover, its name and, where it holds places, how many on which map. */
export function ListSummary({ data, isShared = false, style }: Props) {
  const { dates } = useTexts();
  const user = useUser();
  const list = useAppSelector(state => (typeof data === 'string' ? selectList(state, data) : data));
  if (!list) return null;
  const { id: entityId, createdAt, media, mapUrl, totalItems = 0 } = list;
  return (
    <Pressable
      accessible={false}
      onPress={() => navigationService.navigate(screenNames.ListView, { entityId })}
      style={[styles.summary, !isShared && styles.card, style]}>
      {media?.url ? (
        <Image source={{ uri: media.url }} style={styles.cover} />
      ) : (
        <ListCoverPlaceholder style={styles.cover} />
      )}
      {mapUrl?.wide && <ListSummaryMap mapUrl={mapUrl.wide} totalItems={totalItems} />}
      <Text center size={13} color={vardumColors.b60} style={mapUrl?.wide ? styles.belowMap : styles.belowCover}>
        {dates.translateDate(createdAt)}
      </Text>
      <Text bold center size={20} lineHeight={24} numberOfLines={2} style={styles.name}>
        {parseNamePlaceholder(list, user)}
      </Text>
    </Pressable>
  );
}

function ListSummaryMap({ mapUrl, totalItems }: { mapUrl: string; totalItems: number }) {
  const { p } = useTexts();
  return (
    <View style={styles.places}>
      <MapImage linkable={false} mapUrl={mapUrl} style={styles.map} imageStyle={styles.mapImage} />
      <View style={styles.pill}>
        <Text bold color={vardumColors.white}>
          {p(totalItems, 'list.display_component.places')}
        </Text>
      </View>
      <View>
        <Triangle direction="down" width={20} height={15} />
        <Triangle direction="down" width={16} height={12} color={vardumColors.pinkishRed} style={styles.pointer} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { paddingBottom: 15 },
  card: { margin: 15, borderRadius: 15, ...commonStyles.shadow },
  cover: { width: '100%', height: 220, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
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
