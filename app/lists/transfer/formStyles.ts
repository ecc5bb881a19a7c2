import type { ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

export const INPUT_HEIGHT = 55;

/** The sheet of a picker. */
export const modalContentStyles: ViewStyle = {
  flex: 1,
  paddingTop: 15,
  borderTopLeftRadius: 30,
  borderTopRightRadius: 30,
  backgroundColor: vardumColors.white,
};
