import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { leftWidth: number; rightWidth: number; children: ReactNode };

/** Holds a title in the middle of the whole bar; a longer one takes all the room that the bar's sides leave. */
export const BetweenSides = ({ leftWidth, rightWidth, children }: Props) => (
  <View style={styles.row}>
    <View style={[styles.balance, { width: Math.max(0, rightWidth - leftWidth) }]} />
    <View style={styles.title}>{children}</View>
    <View style={[styles.balance, { width: Math.max(0, leftWidth - rightWidth) }]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', justifyContent: 'center' },
  // Gives way before the title does, which a thousandth of a point would cut.
  balance: { flexShrink: 1_000_000 },
  title: { flexShrink: 1, alignItems: 'center' },
});
