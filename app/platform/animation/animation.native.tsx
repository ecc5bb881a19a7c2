import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef, type Ref } from 'react';

import type { AnimationHandle, AnimationProps } from './types';

type Props = AnimationProps & { ref?: Ref<AnimationHandle> };

export function Animation({ ref, loop = false, onEnd, ...props }: Props) {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: (fromFrame, toFrame) => view.current?.play(fromFrame, toFrame),
    show: frame => view.current?.play(frame, frame),
  }));
  return <LottieView ref={view} loop={loop} onAnimationFinish={isCancelled => !isCancelled && onEnd?.()} {...props} />;
}
