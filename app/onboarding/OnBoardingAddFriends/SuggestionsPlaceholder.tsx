import { StyleSheet, View } from 'react-native';

import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { vardumColors } from '@/core/tokens';

const cards = [1, 2, 3, 4, 5];

/** Stands where the suggested members will. */
export const SuggestionsPlaceholder = () => (
  <View style={styles.list} testID="suggestionsPlaceholder">
    {cards.map(card => (
      <View key={card} style={styles.card}>
        <PlaceholderRectangle width={100} height={120} borderRadius={10} marginRight={15} marginBottom={0} />
        <View style={styles.column}>
          <PlaceholderRectangle width={110} height={16} borderRadius={7} marginBottom={8} />
          <PlaceholderRectangle width={140} height={13} borderRadius={6} marginBottom={6} />
          <PlaceholderRectangle width={60} height={13} borderRadius={6} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 15, paddingHorizontal: 15 },
  card: { flexDirection: 'row', padding: 10, borderRadius: 10, backgroundColor: vardumColors.white },
  column: { flex: 1, overflow: 'hidden' },
});
