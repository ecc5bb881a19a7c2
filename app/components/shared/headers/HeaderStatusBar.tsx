import { StatusBar } from 'expo-status-bar';

import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';

export type BarStyle = 'dark-content' | 'light-content';

/** The system's status bar lies over the header and takes the colours that suit it, while its screen is on show. */
export function HeaderStatusBar({ barStyle }: { barStyle: BarStyle }) {
  const isOnShow = useIsOnShow();
  return isOnShow && <StatusBar style={barStyle === 'light-content' ? 'light' : 'dark'} />;
}
