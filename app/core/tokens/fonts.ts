import { isIOS } from '@/core/device';

import { systemFont } from './systemFont';

/** Every family is the platform's own font; the looks come from the weights. */
export const vardumFonts = {
  light: systemFont,
  regular: systemFont,
  medium: systemFont,
  bold: systemFont,
  bolder: systemFont,
} as const;

export const vardumFontWeights = {
  regular: 'normal',
  light: '300',
  medium: isIOS ? '600' : '500',
  bold: isIOS ? '700' : 'bold',
  bolder: isIOS ? '800' : 'bold',
} as const;

export type FontWeightName = keyof typeof vardumFontWeights;
