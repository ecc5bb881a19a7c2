import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

export const TitleBetweenLines = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text center size={14} lineHeight={18} color={vardumColors.b60} style={styles.title}>
      {children}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { flex: 1, height: 1, minWidth: 15, backgroundColor: vardumColors.b90 },
  title: { flexShrink: 1 },
});
