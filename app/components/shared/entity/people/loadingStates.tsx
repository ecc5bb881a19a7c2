import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { castShadow, vardumColors } from '@/core/tokens';

const COMPONENT_TYPE = { COMPACT: 'compact', REGULAR: 'regular', THIN: 'thin' } as const;

type CardType = (typeof COMPONENT_TYPE)[keyof typeof COMPONENT_TYPE];

const someCards = [1, 2, 3, 4];

/** Stands for a list of entities while it loads. */
export function EntitiesLoadingState({ type = COMPONENT_TYPE.REGULAR }: { type?: CardType }) {
  const turn = mirrored(useIsRightToLeft());
  const isCompact = type === COMPONENT_TYPE.COMPACT;
  const square = isCompact ? { width: 60, height: 60, borderRadius: 10 } : { width: 35, height: 35, borderRadius: 30 };
  return someCards.map(card => (
    <View key={card} style={[styles.card, cards[type] ?? cards.regular, turn]}>
      <View style={styles.header}>
        <PlaceholderRectangle {...square} marginRight={15} marginBottom={0} />
        <View>
          <PlaceholderRectangle width={109} height={15} borderRadius={3} />
          <PlaceholderRectangle width={65} />
        </View>
      </View>
      {type === COMPONENT_TYPE.REGULAR && (
        <View style={styles.lines}>
          {[270, 315, 135].map(width => (
            <PlaceholderRectangle key={width} width={width} style={styles.line} />
          ))}
        </View>
      )}
      {type !== COMPONENT_TYPE.THIN && (
        <PlaceholderRectangle height={60} marginRight={0} marginBottom={0} style={styles.bar} />
      )}
    </View>
  ));
}

EntitiesLoadingState.COMPONENT_TYPE = COMPONENT_TYPE;

const someMembers = [1, 2, 3, 4, 5];

/** Stands for a list of members while it loads. */
export function UserEntityLoadingState() {
  const isRightToLeft = useIsRightToLeft();
  return someMembers.map(card => (
    <View key={card} style={[turnedRow(isRightToLeft), styles.card, styles.member]} testID="userEntityPlaceholder">
      <PlaceholderRectangle width={100} height={120} borderRadius={10} marginRight={0} marginBottom={0} />
      <View style={[styles.column, isRightToLeft && styles.fromRight]}>
        <PlaceholderRectangle width={110} height={16} borderRadius={7} marginBottom={8} marginRight={0} />
        <PlaceholderRectangle width={140} height={13} borderRadius={6} marginBottom={6} marginRight={0} />
        <PlaceholderRectangle width={60} height={13} borderRadius={6} marginBottom={20} marginRight={0} />
      </View>
    </View>
  ));
}

const cards = StyleSheet.create({
  regular: { height: 260, marginHorizontal: 10, marginTop: 15, marginBottom: 10 },
  compact: { height: 160, marginHorizontal: 10, marginTop: 15, marginBottom: 10 },
  thin: { height: 80, marginHorizontal: 15, marginTop: 10, marginBottom: 5 },
});

const styles = StyleSheet.create({
  card: { borderRadius: 15, backgroundColor: vardumColors.white, ...castShadow(vardumColors.boxShadow, 5, 10) },
  header: { flexDirection: 'row', padding: 15 },
  lines: { paddingHorizontal: 15, marginBottom: 25, overflow: 'hidden' },
  line: { maxWidth: '100%' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
  },
  member: { alignItems: 'flex-start', gap: 15, marginTop: 15, marginHorizontal: 15, padding: 15 },
  column: { flex: 1, overflow: 'hidden' },
  fromRight: { alignItems: 'flex-end' },
});
