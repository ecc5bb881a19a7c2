import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { vardumColors } from '@/core/tokens';

/** Marks those who run the group, at the corner of their picture. */
export const AdminStar = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.disc, style]}>
    <VardumIcon name="star" size={9.5} color={vardumColors.white} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1,
    borderColor: vardumColors.white,
    borderRadius: 8,
    backgroundColor: vardumColors.red,
  },
});
