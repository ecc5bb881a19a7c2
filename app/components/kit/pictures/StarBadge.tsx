import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { VardumIcon } from '../icons';

type Props = { style?: StyleProp<ViewStyle> };

/** Marks what stands out among others, in a corner of its picture. */
export const StarBadge = ({ style }: Props) => (
  <View style={[styles.rim, style]}>
    <View style={styles.disc}>
      <VardumIcon name="star" size={16} color={vardumColors.white} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  rim: { position: 'absolute', padding: 2, borderRadius: 12, backgroundColor: vardumColors.white },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: vardumColors.pinkishRed,
  },
});
