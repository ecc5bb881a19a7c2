import type { PressableProps } from 'react-native';

import { isAndroid } from '@/core/device';

/** Android reads only the name of what has one; without it, all words of the card or row that are no button. */
export const groupState: PressableProps = isAndroid ? { 'aria-label': undefined } : {};
