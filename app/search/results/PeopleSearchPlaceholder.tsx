import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { vardumColors } from '@/core/tokens';

import { personCard } from './personCard';

const COUNT = 6;

/** Stands for a row of members while the search is under way. */
export function PeopleSearchPlaceholder() {
  const isRightToLeft = useIsRightToLeft();
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]} testID="peoplePlaceholder">
      {Array.from({ length: COUNT }, (_, index) => (
        <View key={index} style={[personCard.card, styles.card]}>
          <View style={[personCard.texts, isRightToLeft && styles.fromRight]}>
            <View style={[styles.bar, styles.short]} />
            <View style={[styles.bar, styles.long]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 20, overflow: 'hidden' },
  card: { flexShrink: 0, backgroundColor: vardumColors.b90 },
  fromRight: { alignItems: 'flex-end' },
  bar: { height: 8, marginTop: 4, borderRadius: 4, backgroundColor: vardumColors.white },
  short: { width: 40 },
  long: { width: 60 },
});
