import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

/** A bar that is filled up to a percentage. */
export function FilledLine({ fillPercentage = 0 }: { fillPercentage?: number }) {
  return (
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${fillPercentage}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 5, borderRadius: 6, overflow: 'hidden', backgroundColor: vardumColors.veryLightPink },
  bar: { height: 5, borderRadius: 6, backgroundColor: vardumColors.supernova },
});
