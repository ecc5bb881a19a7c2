import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { commonStyles, vardumColors } from '@/core/tokens';

const three = [1, 2, 3];
const bar = { marginBottom: 0, marginRight: 0 };
const picture = { ...bar, width: 55, height: 55, borderRadius: 10 };

/** A list whose record is on its way. */
export function ListViewLoadingState() {
  const { width } = useWindowDimensions();
  const turn = mirrored(useIsRightToLeft());
  return (
    <View style={[styles.screen, turn]}>
      <PlaceholderRectangle {...bar} width="100%" height={200} />
      <View style={[styles.card, styles.head, { width: width - 30 }]}>
        <PlaceholderRectangle {...bar} width={width - 100} />
        <PlaceholderRectangle {...bar} width={width - 180} />
        <View style={[styles.dashed, styles.tall, { width: width - 56 }]}>
          {three.map(line => (
            <PlaceholderRectangle key={line} {...bar} width={width - 80} height={8} />
          ))}
          <View style={styles.pills}>
            {three.map(pill => (
              <PlaceholderRectangle key={pill} {...bar} width={(width - 80) / 3} height={40} borderRadius={46} />
            ))}
          </View>
        </View>
      </View>
      {three.map(item => (
        <View key={item} style={[styles.card, styles.item, { width: width - 30 }]}>
          <View style={styles.row}>
            <PlaceholderRectangle {...picture} />
            <View style={styles.lines}>
              <PlaceholderRectangle {...bar} width={130} />
              <PlaceholderRectangle {...bar} width={170} />
            </View>
          </View>
          <View style={[styles.dashed, { width: width - 46, height: 65 }]}>
            {three.map(line => (
              <PlaceholderRectangle key={line} {...bar} width="100%" height={6} />
            ))}
          </View>
          <PlaceholderRectangle {...bar} width={70} height={40} borderRadius={46} style={styles.toEnd} />
        </View>
      ))}
    </View>
  );
}

/** A list's items that are on their way. */
export function ListItemsLoadingState() {
  const { width } = useWindowDimensions();
  const turn = mirrored(useIsRightToLeft());
  return (
    <View style={[styles.items, turn]}>
      {three.map(item => (
        <View key={item} style={[styles.card, { width: width - 30 }]}>
          <View style={[styles.row, styles.header]}>
            <PlaceholderRectangle {...picture} />
            <View style={styles.lines}>
              <PlaceholderRectangle {...bar} width={130} height={15} />
              <PlaceholderRectangle {...bar} width={170} height={12} />
            </View>
          </View>
          <View style={styles.body}>
            <PlaceholderRectangle {...bar} width="100%" height={1} backgroundColor={vardumColors.b97} />
            <PlaceholderRectangle {...bar} width="100%" />
          </View>
          <View style={styles.strip} />
          <View style={styles.footer} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 15, overflow: 'hidden' },
  card: { overflow: 'hidden', borderRadius: 14, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
  head: { gap: 10, alignItems: 'center', height: 265, marginTop: -30, paddingTop: 25 },
  dashed: {
    gap: 10,
    justifyContent: 'center',
    padding: 11,
    borderWidth: 1,
    borderRadius: 10,
    borderStyle: 'dashed',
    borderColor: vardumColors.b90,
  },
  tall: { alignItems: 'center', height: 163, marginTop: 10 },
  pills: { flexDirection: 'row' },
  item: { justifyContent: 'space-between', height: 200, padding: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { gap: 10 },
  toEnd: { alignSelf: 'flex-end' },
  items: { alignItems: 'center', gap: 15, paddingTop: 15 },
  header: { minHeight: 75, paddingHorizontal: 12 },
  body: { gap: 12, padding: 12 },
  strip: { height: 60, backgroundColor: vardumColors.paleGreyTwo },
  footer: { height: 50 },
});
