import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  marginBottom?: number;
  marginRight?: number;
  backgroundColor?: string;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
};

/** Stands for a line of text, or a picture, while it loads. */
export function PlaceholderRectangle({
  height = 10,
  borderRadius = 2,
  marginBottom = 10,
  marginRight = 10,
  backgroundColor = vardumColors.fillGrey,
  style,
  ...look
}: Props) {
  return <View style={[{ height, borderRadius, marginBottom, marginRight, backgroundColor, ...look }, style]} />;
}
