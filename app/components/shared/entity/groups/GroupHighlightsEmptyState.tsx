import { StyleSheet, View } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { vardumColors } from '@/core/tokens';

const cards = [1, 2, 3];
const bar = {
  height: 8,
  borderRadius: 8,
  marginRight: 0,
  marginBottom: 0,
  backgroundColor: vardumColors.paleGreyThree,
};

/** Where a group's highlights will stand. */
export const GroupHighlightsEmptyState = () => (
  <View style={styles.row}>
    {cards.map(card => (
      <View key={card} style={styles.card}>
        <View style={styles.picture} />
        <View style={styles.texts}>
          <PlaceholderRectangle {...bar} width={100} />
          <PlaceholderRectangle {...bar} width={65} />
          <VardumIcon name="star" size={16} color={vardumColors.paleGreyThree} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingLeft: 15, paddingTop: 25 },
  card: {
    width: 140,
    height: 163,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  picture: {
    height: 90,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: vardumColors.paleGreyThree,
  },
  texts: { gap: 10, padding: 10 },
});
