import type { UsePaging } from './types';

export const usePaging: UsePaging = ({ interval, onStart, onRelease, onRest }) => ({
  snapToInterval: interval,
  snapToAlignment: 'start',
  decelerationRate: 'fast',
  onScrollBeginDrag: onStart,
  onScrollEndDrag: ({ nativeEvent }) => onRelease(nativeEvent.contentOffset.x),
  onMomentumScrollEnd: ({ nativeEvent }) => onRest(nativeEvent.contentOffset.x),
});
