import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

type Props = { height?: number; style?: StyleProp<ViewStyle> };

/** The grey band between two sections. */
export function Separator({ height = 10, style }: Props) {
  return <View style={[styles.band, { height }, style]} />;
}

const styles = StyleSheet.create({
  band: {
    width: '100%',
    // The borders stay when there is no height.
    boxSizing: 'content-box',
    backgroundColor: vardumColors.fillGrey,
    borderColor: vardumColors.b90,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
