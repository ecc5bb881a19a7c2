import { View, type StyleProp, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

export type TriangleDirection = keyof typeof borders;

type Props = {
  direction?: TriangleDirection;
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

const transparent = vardumColors.transparent;

// Where two borders of a box without content meet, they are cut along the diagonal.
const borders = {
  up: (width: number, height: number, color: string): ViewStyle => ({
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    borderBottomWidth: height,
    borderBottomColor: color,
  }),
  down: (width: number, height: number, color: string): ViewStyle => ({
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    borderTopWidth: height,
    borderTopColor: color,
  }),
  left: (width: number, height: number, color: string): ViewStyle => ({
    borderTopWidth: height / 2,
    borderBottomWidth: height / 2,
    borderRightWidth: width,
    borderRightColor: color,
  }),
  right: (width: number, height: number, color: string): ViewStyle => ({
    borderTopWidth: height / 2,
    borderBottomWidth: height / 2,
    borderLeftWidth: width,
    borderLeftColor: color,
  }),
  'up-left': (width: number, height: number, color: string): ViewStyle => ({
    borderRightWidth: width,
    borderTopWidth: height,
    borderTopColor: color,
  }),
  'up-right': (width: number, height: number, color: string): ViewStyle => ({
    borderLeftWidth: width,
    borderTopWidth: height,
    borderTopColor: color,
  }),
  'down-left': (width: number, height: number, color: string): ViewStyle => ({
    borderRightWidth: width,
    borderBottomWidth: height,
    borderBottomColor: color,
  }),
  'down-right': (width: number, height: number, color: string): ViewStyle => ({
    borderLeftWidth: width,
    borderBottomWidth: height,
    borderBottomColor: color,
  }),
};

/** A filled triangle: the pointer of a bubble, a notch, a corner. */
export function Triangle({ direction = 'up', width = 0, height = 0, color = vardumColors.white, style }: Props) {
  return <View style={[sides, borders[direction](width, height, color), style]} />;
}

const sides: ViewStyle = {
  width: 0,
  height: 0,
  borderStyle: 'solid',
  borderTopColor: transparent,
  borderRightColor: transparent,
  borderBottomColor: transparent,
  borderLeftColor: transparent,
};
