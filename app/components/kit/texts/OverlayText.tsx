import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Text } from './Text';

type Props = { text: string; borderRadius?: number; style?: StyleProp<ViewStyle> };

/** Dims the picture that it lies on and says how many more there are. */
export function OverlayText({ text, borderRadius, style }: Props) {
  return (
    <View style={[styles.overlay, borderRadius ? { borderRadius } : null, style]}>
      <Text size={20} color={vardumColors.white}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: vardumColors.paleBlack,
  },
});
