import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/** How high the app's screens are: a window of Android also holds the system's own bar, above which they end. */
export function useAppHeight() {
  const { height } = useWindowDimensions();
  return useContext(SafeAreaFrameContext)?.height ?? height;
}
