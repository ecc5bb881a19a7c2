import type { TextStyle, ViewStyle } from 'react-native';

import { castShadow } from './castShadow';
import { vardumColors } from './colors';

/** Plain records, so that code without a screen can load the tokens. */
export const commonStyles = {
  flex1: { flex: 1 },
  flexDirectionRow: { flexDirection: 'row' },
  flexAlignCenter: { alignItems: 'center' },
  textAlignCenter: { textAlign: 'center' },
  textUnderline: { textDecorationLine: 'underline' },
  shadow: { backgroundColor: vardumColors.white, ...castShadow(vardumColors.boxShadow, 5, 10) },
  smallShadow: castShadow(vardumColors.boxShadow, 2, 8),
  tinyShadow: castShadow(vardumColors.boxShadow, 0, 5),
  newSmallShadow: castShadow(vardumColors.boxShadowDarker, 2, 2),
  textShadow: {
    textShadowColor: vardumColors.realBlack20,
    textShadowOffset: { width: 0, height: 3 },
    textShadowRadius: 5,
  },
  greenBtnShadow: castShadow(`${vardumColors.green}4d`, 5, 3),
  directionRTL: { direction: 'rtl' },
} satisfies Record<string, ViewStyle | TextStyle>;
